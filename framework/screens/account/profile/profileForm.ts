import type { HeldProfile, ProfileAttributes, ProfileForm } from '@/framework/containers/profile/records';
import { getFirstValidData } from '@/framework/screens/account/shared/getFirstValidData';

export interface ProfileValues {
  first_name: string;
  last_name: string;
  /** Digits only. */
  phone: string;
  email: string | undefined;
  gender: string | null;
  date_of_birth: string | undefined;
  attributes: ProfileAttributes;
}

export const RULES = { first_name: 'first_name', last_name: 'last_name', phone: 'phone' };

/** Reads the mapped record and the raw response alike. What stays `undefined` isn't sent. */
export const fillForm = (profile: HeldProfile): ProfileValues => ({
  first_name: getFirstValidData([profile.firstName, profile.first_name]) ?? '',
  last_name: getFirstValidData([profile.lastName, profile.last_name]) ?? '',
  phone: profile.phone || '',
  email: profile.email || undefined,
  gender: profile.gender || null,
  date_of_birth: getFirstValidData([profile.dateOfBirth, profile.date_of_birth]),
  attributes: profile.attributes || { marital_status: '' },
});

/** An unchanged number goes as `old_phone`: under `phone` the shop would want an SMS code for it. */
export const requestBody = (values: ProfileValues, profile: HeldProfile): ProfileForm => {
  const { phone, ...others } = values;
  return phone === profile.phone ? { ...others, old_phone: phone } : values;
};
