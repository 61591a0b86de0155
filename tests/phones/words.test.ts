import { fireEvent, screen, waitFor } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { fill, findNativeView, findTabs, openRoute, press, running } from '@/tests/support/nativeSteps';

onPhone();

/** What the screen reader was given since the last call. */
const takeAnnouncements = (): string[] =>
  running
    .reactNative()
    .AccessibilityInfo.announceForAccessibilityWithOptions.mock.calls.splice(0)
    .map(([text]: string[]) => text);
const hears = async (...expected: unknown[]) => {
  const heard: string[] = [];
  await waitFor(() => {
    heard.push(...takeAnnouncements());
    expect(heard).toEqual(expected);
  });
};

test("screen readers hear a form's message, its success, a new quantity, the snack bar and a modal's label", async () => {
  await launch();
  await findTabs();
  openRoute('ForgotPassword');
  await fill('E-Posta Adresiniz', 'ayse');
  await press('ŞİFRE YENİLEME LİNKİ GÖNDER');
  await hears('Geçerli bir email adresi girmelisiniz');
  await fill('E-Posta Adresiniz', 'ayse.demir@example.com');
  await press('ŞİFRE YENİLEME LİNKİ GÖNDER');
  await hears(expect.stringMatching(/^Şifre yenileme e-postanız gönderildi\n./));

  await running.store().actionsOf('basket').addToCart({ pk: 5183 }, 1);
  openRoute('Basket');
  await press('+');
  await hears('2');

  running.store().dispatch(require('@/framework/core/actions/snackBar').openFailureSnackBar('Stok yok'));
  await hears('Stok yok');

  await press(/Toplam/);
  const modal = await findNativeView('RCTModalHostView');
  // The stand-in for that of iOS does this by itself.
  if (Platform.OS === 'android') fireEvent(modal, 'show');
  await hears('Sipariş Özeti');
});

test('a title gets its capitals in code, by Turkish rules, and keeps those that it has', async () => {
  await launch();
  await findTabs();
  openRoute('ProductList', { url: '/kadin/elbise/', title: 'ince ÇORAPLI ılık', safelyTranslation: true });
  await screen.findByText('İnce ÇORAPLI Ilık');
});
