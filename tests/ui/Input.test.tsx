/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { Input } from '@/framework/ui/components';
import { Input as KitInput } from '@/framework/ui/kit';
import { renderScreen } from '@/tests/support/renderScreen';

const NAME = { tr: 'Ad', en: 'Name' };
const field = () => screen.getByLabelText<HTMLInputElement>(/^(Ad|Name)$/);

test.each([
  ['tr', '0532', '0-532'],
  ['en', '05', '0 (5'],
  ['en', '0 (532) ', '0 (532'],
  ['en', 'tel 0532-123-45-67-89', '0 (532) 123 45 67'],
  ['en', 'x', ''],
] as const)('a phone field in "%s" shows and reports "%s" as "%s"', (language, typed, masked) => {
  const onChangeText = jest.fn();
  const phone = { label: NAME, mask: true, maskOptions: { tr: { dddMask: '9-999' } }, onChangeText };
  const { rerender } = renderScreen(<KitInput {...phone} value="" />, { language });
  fireEvent.change(field(), { target: { value: typed } });
  expect(onChangeText.mock.calls).toEqual([[masked]]);

  rerender(<KitInput {...phone} value={typed} />);
  expect(field().value).toBe(masked);
});

test('a password is hidden until its eye is pressed; a masked field hides nothing and has no eye', () => {
  const { rerender } = renderScreen(<Input label={NAME} value="1" secureTextEntry />);
  expect(field().type).toBe('password');
  fireEvent.click(screen.getByRole('button', { name: 'Şifreyi göster', pressed: false }));
  expect(field().type).toBe('text');
  fireEvent.click(screen.getByRole('button', { pressed: true }));
  expect(field().type).toBe('password');

  rerender(<Input label={NAME} value="1" secureTextEntry mask />);
  expect(field().type).toBe('text');
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  [{ value: '' }, false],
  [{ value: 'A' }, true],
  [{ value: '', alwaysShowLabel: true }, true],
])('with %j the label floats: %s', (props, floats) => {
  renderScreen(<Input label={NAME} {...props} />);
  expect(Boolean(screen.queryByText('Ad'))).toBe(floats);
});

test('a field is invalid and red only while it has a message', () => {
  const look = () => [field().getAttribute('aria-invalid'), getComputedStyle(field()).borderTopColor];
  const { rerender } = renderScreen(<Input label={NAME} validation={[undefined, []]} />);
  expect(look()).toEqual(['false', expect.stringMatching(/50, ?62, ?72/)]);

  rerender(<Input label={NAME} validation={[undefined, ['Çok kısa']]} />);
  expect(look()).toEqual(['true', expect.stringMatching(/250, ?13, ?58/)]);
  expect(screen.getByRole('alert').textContent).toBe('Çok kısa');
});

test.each([
  [null, ''],
  [1234567890, '1234567890'],
])('a field shows the value %j as "%s"', (value, shown) => {
  renderScreen(<Input label={NAME} value={value} />);
  expect(field().value).toBe(shown);
});
