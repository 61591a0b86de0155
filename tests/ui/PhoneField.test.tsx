/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { PhoneField } from '@/framework/screens/shared/PhoneField';
import { renderScreen } from '@/tests/support/renderScreen';

const Form = ({ first, prefix }: { first: string; prefix?: string }) => {
  const [phone, setPhone] = useState(first);
  return (
    <>
      <PhoneField label="GSM No" prefix={prefix} value={phone} onChangeText={setPhone} />
      <output>{phone}</output>
    </>
  );
};

const field = () => screen.getByLabelText<HTMLInputElement>('GSM No');
const enter = (value: string) => fireEvent.change(field(), { target: { value } });

const openField = (first: string, prefix?: string) => {
  renderScreen(<Form first={first} prefix={prefix} />);
  fireEvent.focus(field());
};

test.each([
  ['321234567', '0 (532) 123 45 67'],
  ['05321234567', '0 (532) 123 45 67'],
  ['5321234567', '0 (532) 123 45 67'],
  ['905321234567', '0 (532) 123 45 67'],
  ['00905321234567', '0 (532) 123 45 67'],
  ['0905321234567', '0 (532) 123 45 67'],
  ['053212345678', '0 (532) 123 45 67'],
  ['053212345', '0 (505) 321 23 45'],
  ['05053212345', '0 (505) 321 23 45'],
  ['532123456', '0 (553) 212 34 56'],
  ['05532123456', '0 (553) 212 34 56'],
  ['5555555555', '0 (555) 555 55 55'],
])('behind the "05" that the field fills in, %s becomes %s, typed and pasted', (keys, shown) => {
  openField('', '05');
  for (const key of keys) enter(field().value + key);
  expect(field().value).toBe(shown);

  enter('');
  expect(field().value).toBe('0 (5');
  enter(field().value + keys);
  expect(field().value).toBe(shown);
});

test.each([
  ['05', '', '5321234567', '0 (532) 123 45 67'],
  ['05', '', '00532 123 45 67', '0 (532) 123 45 67'],
  ['05', '05539876543', '+90 532 123 45 67', '0 (532) 123 45 67'],
  ['05', '05539876543', '0532 123 45 6789', '0 (532) 123 45 67'],
  ['05', '05539876543', '0', '0 (5'],
  ['05', '05539876543', '0 (553) 9876 65 43', '0 (553) 987 65 43'],
  ['05', '05539876543', '0 (553) 98712 65 43', '0 (553) 987 65 43'],
  ['05', '05539876543', '50 (553) 987 65 43', '0 (553) 987 65 43'],
  ['05', '05539876543', '0 (553) 987 65 432', '0 (553) 987 65 43'],
  ['05', '05539876543', '0 (553) 987 65 430555 111 22 33', '0 (555) 111 22 33'],
  ['05', '05539876543', '0555 111 22 330 (553) 987 65 43', '0 (555) 111 22 33'],
  ['05', '0532', '0 (532)0532 123 45 67', '0 (532) 123 45 67'],
  ['05', '05539876543', '0 (553) 987 65 4', '0 (553) 987 65 4'],
  [undefined, '', '0090 532 123 45 67', '0 (532) 123 45 67'],
  [undefined, '', '532 123 45 67', '0 (532) 123 45 67'],
  [undefined, '05539876543', '0 (553) 987 65 432', '0 (553) 987 65 43'],
  [undefined, '05539876543', '', ''],
])('with the prefix %s, "%s" replaced by "%s" becomes "%s"', (prefix, held, text, shown) => {
  openField(held, prefix);
  enter(text);
  expect(field().value).toBe(shown);
  expect(screen.getByRole('status').textContent).toBe(shown.replace(/\D/g, ''));
});

test('a full number takes a further digit for its own only while it is being typed', () => {
  openField('', '05');
  for (const key of '5551234567') enter(field().value + key);
  enter(`${field().value}8`);
  expect(field().value).toBe('0 (555) 123 45 67');

  enter('');
  for (const key of '3212345678') enter(field().value + key);
  expect(field().value).toBe('0 (532) 123 45 67');

  enter('');
  for (const key of '539876543') enter(field().value + key);
  fireEvent.blur(field());
  fireEvent.focus(field());
  enter(`${field().value}2`);
  expect(field().value).toBe('0 (553) 987 65 43');

  enter('');
  enter('5539876543');
  enter(`${field().value}2`);
  expect(field().value).toBe('0 (553) 987 65 43');
});

test('a whole number can be typed behind the "05" in two goes', () => {
  openField('', '05');
  for (const key of '053212') enter(field().value + key);
  fireEvent.blur(field());
  fireEvent.focus(field());
  for (const key of '34567') enter(field().value + key);
  expect(field().value).toBe('0 (532) 123 45 67');
});

test('on a phone, a quick last digit comes before the field has dropped the doubled start', () => {
  openField('', '05');
  for (const key of '0532123456') enter(field().value + key);
  enter('0 (505) 321 23 4567');
  expect(field().value).toBe('0 (532) 123 45 67');
});
