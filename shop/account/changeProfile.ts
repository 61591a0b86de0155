import type { Context } from '@/shop/http/context';
import { check } from '@/shop/http/errors';
import type { Fields } from '@/shop/http/fields';
import { badBirthDate, badMobilePhone, badName, NOT_A_CHOICE } from './rules';
import { confirmCode, sendCode } from './smsStep';
import { GENDERS, profileJson } from './userJson';
import { phoneInUse, signedInUser, type User } from './users';

const MARITAL_STATUSES = ['single', 'married', 'prefer_not_to_say', ''];

const textOr = (fields: Fields, name: string, kept: string) => (fields.has(name) ? fields.text(name).trim() : kept);
const flagOr = (fields: Fields, name: string, kept: boolean) => (fields.has(name) ? fields.flag(name) : kept);

const changed = (user: User, fields: Fields): User => ({
  ...user,
  firstName: textOr(fields, 'first_name', user.firstName),
  lastName: textOr(fields, 'last_name', user.lastName),
  phone: fields.text('phone') || user.phone,
  gender: textOr(fields, 'gender', user.gender),
  birthDate: textOr(fields, 'date_of_birth', user.birthDate),
  smsAllowed: flagOr(fields, 'sms_allowed', user.smsAllowed),
  emailAllowed: flagOr(fields, 'email_allowed', user.emailAllowed),
  maritalStatus: textOr(fields.record('attributes'), 'marital_status', user.maritalStatus),
  isClubMember: flagOr(fields.record('attributes'), 'club', user.isClubMember),
});

export const changeProfile = (context: Context) => {
  const { run, session } = context;
  const user = signedInUser(context);
  const fields = context.fields('json', 'multipart');
  if (fields.flag('resend')) return sendCode(session, 'profile', { isResend: true });

  const wanted = changed(user, fields);
  const { phone } = wanted;
  const hasNewPhone = phone !== user.phone;
  check({
    first_name: fields.has('first_name') && badName(wanted.firstName),
    last_name: fields.has('last_name') && badName(wanted.lastName),
    phone: hasNewPhone && (badMobilePhone(phone) || phoneInUse(run, phone)),
    gender: wanted.gender !== '' && !GENDERS.some(({ value }) => value === wanted.gender) && NOT_A_CHOICE,
    date_of_birth: badBirthDate(wanted.birthDate, wanted.isClubMember),
    attributes: !MARITAL_STATUSES.includes(wanted.maritalStatus) && NOT_A_CHOICE,
  });

  const allowsMore = (wanted.smsAllowed && !user.smsAllowed) || (wanted.emailAllowed && !user.emailAllowed);
  if (hasNewPhone || allowsMore) {
    const code = fields.text('code');
    if (!code) return sendCode(session, 'profile', { phone, isResend: false });
    confirmCode(session, 'profile', { phone, code });
  }
  return profileJson(Object.assign(user, wanted));
};
