/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { texts } from '@/framework/core/locale/language';
import { DatePicker } from '@/framework/ui/kit';
import { renderScreen } from '@/tests/support/renderScreen';

test('a dialog that is confirmed untouched never reports a day beyond the maximum', () => {
  const onChange = jest.fn();
  renderScreen(<DatePicker placeholder="Doğum" maximumDate={new Date(2008, 2, 5)} onChange={onChange} />);
  fireEvent.click(screen.getByRole('button', { name: 'Doğum' }));
  fireEvent.click(screen.getByText(texts().dateTimePicker.APPLY_TEXT.tr));
  expect(onChange.mock.lastCall[0]).toBe('2008-03-05');
});
