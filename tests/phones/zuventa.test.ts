import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import type { Json } from '@/framework/core/http/request';
import { launch, onPhone, openWebView, redirectAfterSubmit } from '@/tests/support/nativeApp';
import { fill, find, findTabs, press, running } from '@/tests/support/nativeSteps';
import { STORE_ERROR } from '@/tests/support/onScreen';

const phone = onPhone();

const EXCHANGE = { path: '/zuventa/login/token/' };

/** The system's browser view, in which the shopper allows the sign-in. Asked for after the launch, to be the running app's. */
const browserView = () => {
  const { AppState, Linking } = running.reactNative();
  const native = require('expo-web-browser/build/ExpoWebBrowser').default;
  const isIos = Platform.OS === 'ios';
  const opened: { url: string; options: Json; close: (result: object) => void }[] = [];
  const view = isIos ? 'openAuthSessionAsync' : 'openBrowserAsync';
  const fail = async () => {
    native[view] = () => Promise.reject(new Error('No browser'));
    await press('HIZLI GİRİŞ');
    await screen.findByText(STORE_ERROR);
    native[view] = open;
  };
  const open = (url: string, ...rest: Json[]) =>
    new Promise((close) => {
      opened.push({ url, options: rest.at(-1), close });
      if (!isIos) close({ type: 'opened' });
    });

  const allow = async (tamper = (link: string) => link) => {
    await press('HIZLI GİRİŞ');
    await waitFor(() => expect(opened).toHaveLength(1));
    const { url, options, close } = opened.pop() as Json;
    expect(options).toMatchObject({ createTask: false });
    expect(url).not.toContain('code_challenge');
    const link = tamper(await redirectAfterSubmit(url, { agreed: 'true' }));
    if (isIos) return close({ type: 'success', url: link });
    // Android's harder case: only the app's own link listener gets the redirect, and the prompt just sees its view close.
    for (const [, listener] of Linking.addEventListener.mock.calls.slice(0, -1)) listener({ url: link });
    AppState.addEventListener.mock.lastCall[1]('active');
  };
  return { fail, allow };
};

test('a guest signs in through the provider and pays with one tap', async () => {
  const { followLink } = await launch();
  const signIn = browserView();
  await press('Profil', 'tab');
  for (const box of await screen.findAllByRole('checkbox')) await userEvent.press(box);
  await waitFor(() => expect(running.reactNative().Linking.addEventListener).toHaveBeenCalled());

  await signIn.fail();
  await signIn.allow((link) => link.replace(/state=\w+/, 'state=other'));
  await signIn.allow();
  await waitFor(() => expect(screen.queryByText('HIZLI GİRİŞ')).toBeNull());
  await waitFor(() => expect(phone.shop.requests(EXCHANGE).map(({ status }) => status)).toEqual([200]));

  await followLink('dozovarare://cizgili-kirlent/');
  await press('HIZLI ÖDE');
  const { submit } = await openWebView('HIZLI ÖDE');
  await submit({ agreed: 'true' });

  await screen.findByText(/^Sayın Ayşe Demir/);
  await screen.findByText('Onay');
  expect(screen.queryByLabelText('HIZLI ÖDE', { includeHiddenElements: true })).toBeNull();
  await press('ALIŞVERİŞE DEVAM ET');
  await find('Sepet');
  expect(phone.shop.requests({ path: '/orders/checkout-provider-cancel/' })).toEqual([]);
});

test('a guest signs up with the SMS code', async () => {
  await launch();
  await press('Profil', 'tab');
  await press('ÜYE OL');
  await fill('Adınız - Soyadınız', 'Deniz Aksoy');
  await fill('E-Posta Adresiniz', 'deniz@example.com');
  await fill('GSM No', '05550001122');
  await fill('Şifreniz', 'New.Secret1');
  fireEvent(screen.getByLabelText('Belisa Nilo Carvelle Üyesi Ol'), 'valueChange', false);
  await press("Üyelik Sözleşmesi'ni okudum ve kabul ediyorum.", 'checkbox');
  await press('ÜYE OL');
  await fill('SMS Kodu', '12345678');
  await press('DOĞRULA');

  await findTabs();
  expect(phone.shop.requests({ path: '/users/register/' }).map(({ status }) => status)).toEqual([202, 201]);
});
