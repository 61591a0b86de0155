import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native/pure';
import { NativeModules, Platform } from 'react-native';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { press, signIn } from '@/tests/support/nativeSteps';

const phone = onPhone();

const lastBody = (method: string, path: string) => phone.shop.requests({ method, path }).at(-1)?.body;

const openAccount = async (...rows: string[]) => {
  await press('Profil', 'tab');
  for (const row of rows) await press(row);
};

/** Android's calendar is a native dialog that resolves with the day; that of iOS is a view in the app's own sheet. */
const chooseBirthDate = async (day: Date) => {
  const timestamp = day.getTime();
  NativeModules.RNCDatePicker.open.mockResolvedValue({ action: 'dateSetAction', timestamp, utcOffset: 0 });
  await press(/^Doğum Tarihiniz/);
  if (Platform.OS === 'android') return;
  const calendar = await waitFor(() => screen.UNSAFE_getByProps({ displayIOS: 'inline' }));
  fireEvent(calendar, 'change', { nativeEvent: { timestamp } });
  await press('Tamam');
};

test('Ayşe changes her date of birth and moves an address to another city', async () => {
  await launch();
  await signIn();
  await openAccount('Kullanıcı Bilgilerim', 'Bilgilerim');
  await chooseBirthDate(new Date(1991, 11, 24));
  await screen.findByText('24/12/1991');
  await press('GÜNCELLE');
  await press('ANASAYFAYA DEVAM ET');
  expect(lastBody('PATCH', '/users/profile/')).toMatchObject({ date_of_birth: '1991-12-24', old_phone: '05321234567' });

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
