/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { SmsVerification } from '@/framework/ui/components';
import { renderScreen } from '@/tests/support/renderScreen';

const host = () => ({
  hideSmsModal: jest.fn(),
  getFormValue: () => '05321234567',
  handleOnSmsFormChange: jest.fn(),
  handleRegisterWithSmsForm: jest.fn(),
  resendSms: jest.fn(),
  hasResendSms: true,
  seconds: 37,
});

test('the code can be sent only while it is complete', () => {
  const props = host();
  const { baseElement } = renderScreen(<SmsVerification {...props} />);
  expect(baseElement.textContent).toMatch(/Lütfen 4567 ile biten .* 8 rakamdan/);

  const sentAfter = (value: string) => {
    fireEvent.change(screen.getByRole('textbox'), { target: { value } });
    fireEvent.click(screen.getByRole('button', { name: 'DOĞRULA' }));
    return props.handleRegisterWithSmsForm.mock.calls.length;
  };
  expect(['1234567', '12345678', '1234567'].map(sentAfter)).toEqual([0, 1, 1]);
  expect(props.handleOnSmsFormChange).toHaveBeenLastCalledWith('code', '1234567');
});

test.each([
  [{}, ['37 sn.']],
  [{ seconds: 0 }, ['Onay Kodunu Tekrar Gönder']],
  [{ apiError: { detail: 'Bekleyin' } }, ['Bekleyin']],
  [{ seconds: 0, apiError: { detail: 'Bekleyin' } }, ['Bekleyin']],
  [{ hasResendSms: false, apiError: { detail: 'Bekleyin', non_field_errors: ['Hatalı'] } }, ['Hatalı']],
])('with %j the window says %j', (props, said) => {
  renderScreen(<SmsVerification {...host()} {...props} />);
  expect(screen.getAllByText(/ sn\.|Tekrar|Bekleyin|Hatalı/).map(({ textContent }) => textContent)).toEqual(said);
});
