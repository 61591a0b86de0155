import type { PairField } from '@/framework/core/container/records';

export interface ProfileAttributes {
  /** Member of the loyalty club. */
  club?: boolean;
  marital_status?: string;
}

export interface Profile {
  firstName: string;
  lastName: string;
  emailAllowed: boolean;
  smsAllowed: boolean;
  phone: string;
  email: string;
  gender?: string;
  /** "1990-03-05" */
  dateOfBirth?: string;
  genders: PairField[];
  extraData?: object;
  /** Where the edition's mapper reads them. */
  attributes?: ProfileAttributes;
}

/** The fields that have another name in the shop's own response. */
interface UnmappedProfile {
  first_name: string;
  last_name: string;
  email_allowed: boolean;
  sms_allowed: boolean;
  date_of_birth: string | null;
}

/** What a slice holds: nothing yet, a `Profile`, or after some changes the shop's response as it came, until the next load. */
export type HeldProfile = Partial<Profile & UnmappedProfile>;

/** A change of the profile as the shop takes it. */
export interface ProfileForm {
  first_name: string;
  last_name: string;
  /** A new number. The unchanged one goes as `old_phone`, for which no code is sent. */
  phone?: string;
  old_phone?: string;
  email?: string;
  gender?: string | null;
  date_of_birth?: string | null;
  attributes?: ProfileAttributes;
  code?: string;
  resend?: boolean;
}
