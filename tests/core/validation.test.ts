/*
 * Puts form values through the validation rules, first directly and then by way of a form's own
 * mapping from fields to rules. Results are compared by message key and in order, so a changed
 * order of rules fails a test too. `undefined` stands for a form with nothing wrong, and `named`
 * passes it through.
 */
import { validation } from '@/config/staticTextMaps/validation';
import { validationRules } from '@/config/staticTextMaps/validationRules';
import { formValidation, isValidForm, Validation, type ValidationResult } from '@/framework/core/validation';
import { openCore } from '@/tests/support/core';

beforeAll(() => void openCore());

/** Messages by their keys: several of them have the same words. */
const named = (result?: ValidationResult) =>
  result &&
  Object.entries(result).flatMap(([field, messages = []]) =>
    messages.map((message) => `${field}: ${Object.entries(validation).find(([, entry]) => entry === message)?.[0]}`),
  );

// A field is checked when its key is there: `{}` passes, `email: undefined` doesn't. One value can
// break several rules, as 'Ab1' does with its three characters. `Number()` would read '0x1F' as 31
// and accept '  Infinity', yet both fail as numbers; the latter is ten characters long, so the
// length message `TAX` stays away. A zero counts as filled in, spaces don't.
test.each([
  [{}, undefined],
  [{ email: 'ayse@example.com', confirm: true, phone: '05321234567', password_sign_up: 'Abcd1!' }, undefined],
  [{ email: undefined }, ['email: EMPTY_MESSAGE']],
  [{ email: '' }, ['email: EMAIL', 'email: EMPTY_MESSAGE']],
  [{ email: 'ayse@example' }, ['email: EMAIL']],
  [{ confirm: false, confirm2: 'true' }, ['confirm: CONFIRM', 'confirm2: CONFIRM']],
  [{ newPassword: 'abcd', confirmPassword: 'abce' }, ['confirmPassword: CONFIRM_PASSWORD_EQUALITY']],
  [{ confirmPassword: 'abcd' }, ['confirmPassword: CONFIRM_PASSWORD_EQUALITY']],
  [{ phone: '0 532 123 4567' }, ['phone: PHONE_NUMBER', 'phone: PHONE']],
  [{ tax_no: '123456789' }, ['tax_no: TAX']],
  [{ tax_no: '1234567890x' }, ['tax_no: TAX_NUMBER']],
  [{ code: '0x1F', tax_no: '  Infinity' }, ['code: ONLY_NUMBER', 'tax_no: TAX_NUMBER']],
  [{ subject: '   ', city: 0 }, ['subject: EMPTY_MESSAGE']],
  [{ gender: '' }, ['gender: EMPTY_MESSAGE']],
  [{ gender: 'other' }, ['gender: CONFIRM']],
  [{ image: [] }, ['image: IMAGE', 'image: EMPTY_MESSAGE']],
  [{ date_of_birth: null }, ['date_of_birth: EMPTY_MESSAGE']],
  [{ password_sign_up: 'Ab1ş' }, undefined],
  [{ password_sign_up: 'Ab1_' }, ['password_sign_up: PASSWORD_SIGNUP']],
  [{ password_sign_up: 'Ab1' }, ['password_sign_up: PASSWORD', 'password_sign_up: PASSWORD_SIGNUP']],
])('%j gives %j', (values: object, messages) => {
  expect(named(Validation.validate(values))).toEqual(messages);
});

test('an extra rule replaces the one of its kind, for that call alone', () => {
  // 'abcde' has five characters: too few for the extra minimum of 8, enough for the standing rule.
  // The extra `email` rule yields nothing, as the values hold no `email`.
  const extra = { password: { length: { minimum: 8, message: validation.TAX } }, email: { presence: true } };
  expect(named(Validation.validate({ password: 'abcde' }, extra))).toEqual(['password: TAX']);
  expect(Validation.validate({ password: 'abcde' })).toBeUndefined();
  expect(Object.keys(validationRules.password)).toEqual(['length']);
});

test("a form's messages come under the rule keys, also out of groups", () => {
  const form = { old_password: 'a', mail: 'a', note: '' };
  const messages = ['password: PASSWORD', 'email: EMAIL'];
  // `old_password` is checked by the `password` rule and reported under that name. `note` is
  // mapped to no rule, so its emptiness goes unreported.
  expect(named(formValidation(form, { old_password: 'password', contact: { mail: 'email' } }))).toEqual(messages);

  const group = { fields: [{ key: 'mail', validation: { key: 'email' } }, { key: 'note' }] };
  // Despite its name this returns the messages, not a boolean.
  expect(named(isValidForm(form, { fields: [{ key: 'old_password', validation: { key: 'password' } }, group] }))).toEqual(
    messages,
  );
});
