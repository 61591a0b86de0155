export const user = {
  PK: 'pk',
  FIRST_NAME: 'first_name',
  LAST_NAME: 'last_name',
  EMAIL: 'email',
  HASHED_EMAIL: 'hashed_email',
  PHONE: 'phone',
  SMS_ALLOWED: 'sms_allowed',
  EMAIL_ALLOWED: 'email_allowed',
  DATE_JOINED: 'date_joined',
  LAST_LOGIN: 'last_login',
  GENDER: 'gender',
  ATTRIBUTES: [{ key: 'sidCustomerCode', selector: 'sidcustomercode' }],
} as const;
