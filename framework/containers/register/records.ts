/** A sign-up as the shop takes it. */
export interface SignUpForm {
  full_name: string;
  first_name: string;
  last_name: string;
  email: string;
  password: string;
  phone: string;
  /** Consent to the membership terms. */
  confirm: boolean;
  sms_allowed: boolean;
  email_allowed: boolean;
  attributes: { club: boolean; kvkk_confirm: boolean };
  /** "1990-03-05" */
  date_of_birth?: string;
  /** The SMS code, when the form is sent the second time. */
  code?: string;
  resend?: boolean;
}
