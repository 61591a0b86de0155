/*
 * Opens a new account in two requests that carry the same form. Without a code, the fields are
 * checked and a code is issued; with one, the code is confirmed, the user is added and signed in.
 * The form isn't kept in between, so the client has to send all of it again.
 */
import type { Context } from '@/shop/http/context';
import { check } from '@/shop/http/errors';
import { reply } from '@/shop/http/reply';
import { hashPassword } from './passwords';
import { badBirthDate, badEmail, badMobilePhone, badName, noConsent, weakPassword } from './rules';
import { signInAs } from './signIn';
import { confirmCode, sendCode } from './smsStep';
import { addUser, emailInUse, phoneInUse } from './users';

export const register = (context: Context) => {
  const { run, session } = context;
  const fields = context.fields('json');
  // The password is left out here on purpose: these details are spread into the user, which must
  // get the hash instead.
  const details = {
    firstName: fields.text('first_name').trim(),
    lastName: fields.text('last_name').trim(),
    email: fields.text('email').trim(),
    phone: fields.text('phone'),
    smsAllowed: fields.flag('sms_allowed'),
    emailAllowed: fields.flag('email_allowed'),
    birthDate: fields.text('date_of_birth'),
    isClubMember: fields.record('attributes').flag('club'),
  };
  const { email, phone } = details;
  // Runs on both requests, so an address or phone number that was taken while the code was pending
  // is still refused.
  check({
    first_name: badName(details.firstName),
    last_name: badName(details.lastName),
    email: badEmail(email) || emailInUse(run, email),
    password: weakPassword(fields.text('password')),
    phone: badMobilePhone(phone) || phoneInUse(run, phone),
    confirm: noConsent(fields.flag('confirm')),
    date_of_birth: badBirthDate(details.birthDate, details.isClubMember),
  });

  const code = fields.text('code');
  if (!code) return sendCode(session, 'registration', { phone, isResend: fields.flag('resend') });
  // Has to come before addUser: a wrong code throws, and then no account is made.
  confirmCode(session, 'registration', { phone, code });
  return reply(201, signInAs(context, addUser(run, { ...details, password: hashPassword(fields.text('password')) })));
};
