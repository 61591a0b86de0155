export const profile = {
  FIRST_NAME: 'first_name',
  LAST_NAME: 'last_name',
  PHONE: 'phone',
  EMAIL: 'email',
  EMAIL_ALLOWED: 'email_allowed',
  SMS_ALLOWED: 'sms_allowed',
  DATE_OF_BIRTH: 'date_of_birth',
  GENDER: 'gender',
  GENDERS: 'genders',
  ATTRIBUTES: [
    { key: 'club', selector: 'attributes.club' },
    { key: 'marital_status', selector: 'attributes.marital_status' },
  ],
  EXTRA_DATA: [],
} as const;
