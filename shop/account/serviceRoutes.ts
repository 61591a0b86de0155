/*
 * Signs people in by way of four outside services, whose answers are played by fixed persons. A
 * route first tests the token or code, then picks a person, and signInPerson finds or creates the
 * account with that e-mail address. Facebook's route ends in a redirect, the others in the user as
 * JSON.
 */
import type { Context } from '@/shop/http/context';
import { refusal } from '@/shop/http/errors';
import { Fields } from '@/shop/http/fields';
import { ownPath, redirect } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { redeemCode, ZUVENTA_MEMBER } from '@/shop/outside/zuventaSignIn';
import { t } from '@/shop/values/text';
import { badEmail } from './rules';
import { signInAs } from './signIn';
import { addUser, type User, userByEmail } from './users';

type Person = Pick<User, 'firstName' | 'lastName' | 'email'>;

/** No real service is asked: every token stands for the one person whom its service knows. */
const PEOPLE = {
  facebook: { firstName: 'Zeynep', lastName: 'Arslan', email: 'zeynep.arslan@example.com' },
  google: { firstName: 'Can', lastName: 'Öztürk', email: 'can.ozturk@example.com' },
  apple: { firstName: 'Elif', lastName: 'Yıldız', email: 'elif.yildiz@example.com' },
};

const REFUSED = t('Giriş doğrulanamadı. Lütfen tekrar deneyin.', 'The sign-in could not be verified. Please try again.');
const NO_EMAIL = t('Bu hesapta e-posta adresi bulunmuyor.', 'This account has no e-mail address.');

/** Tokens that begin with "invalid" or "no-email" show the two ways of being refused. */
const verify = (token: string) => {
  // An empty token is refused like an invalid one, so a request must carry one.
  if (token === '' || token.startsWith('invalid')) throw refusal(REFUSED);
  if (token.startsWith('no-email')) throw refusal(NO_EMAIL);
};

/**
 * The e-mail address links a service to an account. Someone who already has an account keeps the
 * name stored there; a new one starts without a password or phone number.
 */
const signInPerson = (context: Context, { firstName, lastName, email }: Person) =>
  signInAs(context, userByEmail(context.run, email) ?? addUser(context.run, { firstName, lastName, email }));

const parsed = (json: string) => {
  try {
    // JSON.parse throws on malformed and on empty text; both become a refusal instead of a crash.
    return new Fields(JSON.parse(json));
  } catch {
    throw refusal(REFUSED);
  }
};

/** Apple tells name and address at the first sign-in only. */
const applePerson = (user: Fields): Person => {
  // A `user` of {} gives the stock name and address, while an address that was sent but is
  // malformed is refused below.
  const email = user.text('email') || PEOPLE.apple.email;
  if (badEmail(email)) throw refusal(NO_EMAIL);
  return {
    firstName: user.record('name').text('firstName') || PEOPLE.apple.firstName,
    lastName: user.record('name').text('lastName') || PEOPLE.apple.lastName,
    email,
  };
};

/** Signing in through other services. */
export const serviceRoutes: Routes = {
  'POST /facebook/login/token/': (context) => {
    verify(context.fields('form').text('access_token'));
    signInPerson(context, PEOPLE.facebook);
    return redirect(ownPath(context.query.get('next')));
  },

  'POST /google/login/token/': (context) => {
    verify(context.fields('json').text('access_token'));
    return signInPerson(context, PEOPLE.google);
  },

  'POST /apple_mobile/login/callback/': (context) => {
    const fields = context.fields('form');
    // Both values must pass before `user` is read, so a bad token is reported ahead of bad JSON.
    verify(fields.text('code'));
    verify(fields.text('id_token'));
    return signInPerson(context, applePerson(parsed(fields.text('user'))));
  },

  'GET /zuventa/login/token/': (context) => {
    // Must come first, as the member is fixed and nothing later tests the request.
    if (!redeemCode(context.run, context.query)) throw refusal(REFUSED);
    return signInPerson(context, ZUVENTA_MEMBER);
  },
};
