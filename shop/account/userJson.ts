/*
 * Shapes a user for JSON answers, as an account or as a profile, on a shared core. Fields are
 * named one by one, so the password hash stays out.
 */
import { createHash } from 'node:crypto';
import { t } from '@/shop/values/text';
import type { User } from './users';

export const GENDERS = [
  { value: 'female', label: t('Kadın', 'Female') },
  { value: 'male', label: t('Erkek', 'Male') },
];

/**
 * Empty text means "not told" in a User and goes out as null.
 */
const personJson = (user: User) => ({
  first_name: user.firstName,
  last_name: user.lastName,
  email: user.email,
  phone: user.phone || null,
  sms_allowed: user.smsAllowed,
  email_allowed: user.emailAllowed,
  gender: user.gender || null,
});

/**
 * The address is lowercased before hashing, so its capitals don't change the hash. The customer
 * code is derived from the key: 1001 gives C-0048213.
 */
export const userJson = (user: User) => ({
  pk: user.pk,
  ...personJson(user),
  hashed_email: createHash('sha256').update(user.email.toLowerCase()).digest('hex'),
  date_joined: user.joinedAt,
  last_login: user.signedInAt,
  attributes: { sidcustomercode: `C-00${47212 + user.pk}` },
});

export const profileJson = (user: User) => ({
  ...personJson(user),
  date_of_birth: user.birthDate || null,
  genders: GENDERS,
  attributes: { club: user.isClubMember, marital_status: user.maritalStatus },
});
