/*
 * Tests single form values for the sign-up, address and mail forms. The rules take plain text or
 * flags and touch no stored data, so callers join them with || to lookups, as in badEmail(email)
 * || emailInUse(run, email).
 */
import { t } from '@/shop/values/text';

// Each rule gives what is wrong with a value, or false: ready for `check`.

export const REQUIRED = t('Bu alan zorunludur.', 'This field is required.');
export const NOT_A_CHOICE = t('Geçerli bir seçim yapınız.', 'Select a valid choice.');
const NOT_AN_EMAIL = t('Geçerli bir e-posta adresi giriniz.', 'Enter a valid e-mail address.');

/**
 * Spaces alone count as missing.
 */
export const missing = (text: string) => text.trim() === '' && REQUIRED;

export const badName = (text: string) => text.trim().length < 2 && t('En az 2 karakter giriniz.', 'Enter at least 2 characters.');

export const badEmail = (text: string) => (text.length > 254 || !/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text)) && NOT_AN_EMAIL;

export const badPhone = (text: string) =>
  !/^0\d{10}$/.test(text) && t('0 ile başlayan 11 haneli bir numara giriniz.', 'Enter a number of 11 digits that begins with 0.');

/**
 * Narrower than badPhone: 02161234567 passes there but not here.
 */
export const badMobilePhone = (text: string) =>
  !/^05\d{9}$/.test(text) &&
  t('05 ile başlayan 11 haneli bir numara giriniz.', 'Enter a number of 11 digits that begins with 05.');

export const weakPassword = (text: string) =>
  ![/[a-z]/, /[A-Z]/, /\d/, /\W/].every((kind) => kind.test(text)) &&
  t(
    'Şifreniz küçük harf, büyük harf, rakam ve özel karakter içermelidir.',
    'Your password needs a small letter, a capital, a digit and a special sign.',
  );

export const noConsent = (given: boolean) => !given && t('Devam etmek için onay vermelisiniz.', 'You need to agree to go on.');

/** Only members of the club need to tell it, and to be of age. */
export const badBirthDate = (text: string, isClubMember: boolean) => {
  if (text === '') return isClubMember && REQUIRED;
  // An unreadable date gives NaN, which fails the comparison with now, so toISOString is never
  // called on it, where it would throw. Comparing the text again refuses other spellings, such as
  // 2000-1-5.
  const date = new Date(text);
  const isPastDay = date.getTime() < Date.now() && date.toISOString().slice(0, 10) === text;
  if (!isPastDay) return t('Geçerli bir tarih giriniz.', 'Enter a valid date.');
  // Moves the date itself 18 years on and compares the result: 2010-06-15 becomes 2028-06-15, and
  // until that moment the person is a minor.
  const isMinor = date.setUTCFullYear(date.getUTCFullYear() + 18) > Date.now();
  return isClubMember && isMinor && t('Kulübe katılmak için 18 yaşını doldurmalısınız.', 'You must be 18 to join the club.');
};
