/*
 * Keeps the users of a run in a list that starts with two demo accounts. Lookups scan that list
 * and return the stored objects themselves, so a change to a result, such as signedInAt, changes
 * the account. The checks for a taken address or number give a message to show, or a falsy value.
 */
import type { Context } from '@/shop/http/context';
import { found } from '@/shop/http/errors';
import { type Run, shopState } from '@/shop/state';
import { daysFrom } from '@/shop/values/dates';
import { t } from '@/shop/values/text';
import { hashPassword, type PasswordHash } from './passwords';

export interface User {
  pk: number;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  /** None for those who came through another service. */
  password: PasswordHash | null;
  smsAllowed: boolean;
  emailAllowed: boolean;
  gender: string;
  /**
   * In the form 1990-03-05, or empty when not told.
   */
  birthDate: string;
  maritalStatus: string;
  isClubMember: boolean;
  joinedAt: Date;
  signedInAt: Date | null;
}

/** The account that has something of everything. */
export const AYSE = { pk: 1001, firstName: 'Ayşe', lastName: 'Demir', email: 'ayse.demir@example.com', phone: '05321234567' };

/** The account that has nothing yet. */
const MEHMET = { pk: 1002, firstName: 'Mehmet', lastName: 'Kaya', email: 'mehmet.kaya@example.com', phone: '05339876543' };

/**
 * Gives every field a value, so that callers need to name just what they know.
 */
export const blankUser = (pk: number): User => ({
  pk,
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  password: null,
  smsAllowed: false,
  emailAllowed: false,
  gender: '',
  birthDate: '',
  maritalStatus: '',
  isClubMember: false,
  joinedAt: new Date(),
  signedInAt: null,
});

const users = shopState(({ startedAt }): User[] => {
  // Hashed once and shared by both accounts, which therefore have the same password.
  const password = hashPassword(process.env.DEMO_PASSWORD ?? 'Shop.1234');
  return [
    {
      ...blankUser(AYSE.pk),
      ...AYSE,
      password,
      smsAllowed: true,
      gender: 'female',
      birthDate: '1990-03-05',
      maritalStatus: 'single',
      isClubMember: true,
      joinedAt: daysFrom(startedAt, -3200, '10:22:05'),
    },
    { ...blankUser(MEHMET.pk), ...MEHMET, password, joinedAt: daysFrom(startedAt, -1, '18:40:12') },
  ];
});

export const addUser = (run: Run, details: Partial<User>) => {
  // Keys count on from the first account: with two users in the list, the next is 1001 + 2 = 1003.
  // This stays unique as long as users are never taken out.
  const user = { ...blankUser(AYSE.pk + users(run).length), ...details };
  users(run).push(user);
  return user;
};

export const userByPk = (run: Run, pk: number | null) => users(run).find((user) => user.pk === pk);

/**
 * Capitals don't matter, and spaces around the sought address are dropped. Users without an
 * address are skipped, so empty text finds nobody.
 */
export const userByEmail = (run: Run, email: string) =>
  users(run).find((user) => user.email !== '' && user.email.toLowerCase() === email.trim().toLowerCase());

export const signedInUser = ({ run, signedIn }: Context) => found(userByPk(run, signedIn()));

export const emailInUse = (run: Run, email: string) =>
  userByEmail(run, email) && t('Bu e-posta adresi kullanılıyor.', 'This e-mail address is in use.');

/**
 * Compares exactly. Empty text would match users who have no number, so test the pattern first, as
 * the sign-up does.
 */
export const phoneInUse = (run: Run, phone: string) =>
  users(run).some((user) => user.phone === phone) && t('Bu telefon numarası kullanılıyor.', 'This phone number is in use.');
