import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native/pure';
import { NativeModules, Platform } from 'react-native';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { fill, findTabs, openRoute, press, signIn } from '@/tests/support/nativeSteps';

const phone = onPhone();

const lastBody = (method: string, path: string) => phone.shop.requests({ method, path }).at(-1)?.body;

const openAccount = async (...rows: string[]) => {
  await press('Profil', 'tab');
  for (const row of rows) await press(row);
};

const { RNCDatePicker } = NativeModules;

/** Opens the calendar, chooses a day or none, and gives the days that the calendar was given: open, first and last one. */
const useCalendar = async (day?: Date) => {
  const timestamp = day?.getTime();
  RNCDatePicker.open.mockImplementation(async ({ minimumDate = 0 }) =>
    day ? { action: 'dateSetAction', timestamp: Math.max(day.getTime(), minimumDate) } : { action: 'dismissedAction' },
  );
  await press(/^Doğum Tarihiniz/);
  // Android's calendar is a native dialog, that of iOS a view in the app's own sheet.
  if (Platform.OS === 'android') {
    await waitFor(() => expect(RNCDatePicker.open).toHaveBeenCalled());
    const [{ value, minimumDate, maximumDate }] = RNCDatePicker.open.mock.lastCall;
    RNCDatePicker.open.mockClear();
    return [value, minimumDate, maximumDate];
  }
  const calendar = await waitFor(() => screen.UNSAFE_getByProps({ displayIOS: 'inline' }));
  const { date, minimumDate, maximumDate } = calendar.props;
  if (day) fireEvent(calendar, 'change', { nativeEvent: { timestamp } });
  await press(day ? 'Tamam' : 'İptal');
  return [date, minimumDate, maximumDate];
};

test('Ayşe changes her date of birth and moves an address to another city', async () => {
  await launch();
  await signIn();
  await openAccount('Kullanıcı Bilgilerim', 'Bilgilerim');
  await useCalendar(new Date(1951, 11, 24));
  await screen.findByText('24/12/1951');
  await press('GÜNCELLE');
  await press('ANASAYFAYA DEVAM ET');
  expect(lastBody('PATCH', '/users/profile/')).toMatchObject({ date_of_birth: '1951-12-24', old_phone: '05321234567' });

  await openAccount('Adres Bilgilerim');
  await press('Düzenle');
  await screen.findByRole('button', { name: /^Mahalle\*, / });
  for (const [picker, place] of [
    [/^İl\*/, 'İzmir'],
    [/^İlçe\*$/, 'Konak'],
    [/^Mahalle\*$/, 'Alsancak'],
  ] as const) {
    await press(picker);
    await press(place, 'radio');
  }
  await press('EKLE');
  await screen.findByText('Adresiniz başarıyla güncellenmiştir');
  expect(lastBody('PUT', '/address/')).toMatchObject({ city: '35', township: '3501', district: '350101', user: '1001' });
});

test('a new phone number is confirmed by its code, and then said to be saved', async () => {
  await launch();
  await signIn();
  openRoute('Profile');
  await screen.findByDisplayValue(/532/);
  await fill('Cep Telefonu', '05550001122');
  await press('GÜNCELLE');
  await userEvent.paste(await screen.findByDisplayValue(''), '123456');
  await press('DOĞRULA');
  await screen.findByText('Değişiklikler Kaydedildi');
  expect(lastBody('PATCH', '/users/profile/')).toMatchObject({ phone: '05550001122', code: '***' });
});

test('a new permission is confirmed by its code, and Ayşe signs out', async () => {
  await launch();
  await signIn();
  await openAccount('Kullanıcı Bilgilerim', 'İletişim İzinlerim');
  fireEvent(await screen.findByLabelText(/E-posta ile/), 'valueChange', true);
  await press('KAYDET');
  await userEvent.paste(await screen.findByDisplayValue(''), '123456');
  await press('Gönder');
  await screen.findByText('Değişiklikleriniz kaydedildi');
  expect(lastBody('PATCH', '/users/profile/')).toEqual({ code: '***', email_allowed: 'true', sms_allowed: 'true' });

  await press('Geri');
  await press('Geri');
  await press('Çıkış Yap');
  await press('EVET, ÇIKAR');
  await screen.findByRole('tab', { name: 'Anasayfa', selected: true });
});

const openSignUp = async () => {
  const app = await launch();
  await findTabs();
  openRoute('SignUp');
  fireEvent(await screen.findByLabelText('Belisa Nilo Carvelle Üyesi Ol'), 'valueChange', true);
  return app;
};

test('a whole number that is typed or pasted behind the "0 (5" is kept, and not its first digits twice', async () => {
  await openSignUp();
  const field = await screen.findByLabelText('GSM No');
  for (const keys of ['05321234567', '5321234567']) {
    await userEvent.clear(field);
    await userEvent.type(field, keys);
    await waitFor(() => expect(field.props.value).toBe('0 (532) 123 45 67'));
  }
  // While the script is busy, a phone collects the keys, and their handler is that of the last render. The "8" is a slip.
  for (const first of ['05', '5']) {
    await userEvent.clear(field);
    fireEvent(field, 'focus');
    for (const keys of [first, '32', '12', '34', '56', '78']) {
      const shown = field.props.value;
      await act(async () => {
        for (const end of [1, 2]) fireEvent(field, 'change', { nativeEvent: { text: shown + keys.slice(0, end) } });
      });
    }
    expect(field.props.value).toBe('0 (532) 123 45 67');
  }
  await userEvent.paste(field, '+90 533 987 65 43');
  await waitFor(() => expect(field.props.value).toBe('0 (533) 987 65 43'));
});

test('the calendar is given noon, at which it sees the same day as the engine, also where the offset has changed', async () => {
  await openSignUp();
  const today = new Date().setHours(12, 0, 0, 0);
  const first = new Date(1900, 0, 1, 12).getTime();
  expect(await useCalendar(new Date(1990, 2, 10, 11))).toEqual([today, first, today]);
  await screen.findByText('10/03/1990');
  expect(await useCalendar()).toEqual([new Date(1990, 2, 10, 12).getTime(), first, today]);
});

if (Platform.OS === 'android') {
  test("a calendar that can't open leaves the field alive, and an open one gives way to a link", async () => {
    const { followLink } = await openSignUp();
    const faults = jest.spyOn(console, 'error').mockImplementation();
    RNCDatePicker.open.mockRejectedValueOnce(new Error('not attached to an Activity'));
    await press(/^Doğum Tarihiniz/);
    await waitFor(() => expect(faults).toHaveBeenCalledTimes(1));

    RNCDatePicker.open.mockReturnValueOnce(new Promise(() => {}));
    const dismiss = jest.spyOn(RNCDatePicker, 'dismiss');
    await press(/^Doğum Tarihiniz/);
    await waitFor(() => expect(RNCDatePicker.open).toHaveBeenCalledTimes(2));
    expect(dismiss).not.toHaveBeenCalled();
    await followLink('dozovarare://cicekli-v-yaka-elbise-cam-yesili/');
    await waitFor(() => expect(dismiss).toHaveBeenCalled());
  });
}
