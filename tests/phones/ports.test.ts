import AsyncStorage from '@react-native-async-storage/async-storage';
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { render, screen, waitFor } from '@testing-library/react-native/pure';
import * as SecureStore from 'expo-secure-store';
import { createElement } from 'react';
import { NativeModules, Platform } from 'react-native';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { find, findNativeView, findTabs, nativeViews, press, running, signIn } from '@/tests/support/nativeSteps';

// The ports that no screen reaches on its way. Only the packages behind them are replaced.

const phone = onPhone();

const apple = { signInAsync: jest.fn() };
const browser = { getCustomTabsSupportingBrowsersAsync: jest.fn(), openBrowserAsync: jest.fn() };

for (const [name, standIn] of Object.entries({ 'expo-apple-authentication': apple, 'expo-web-browser': browser })) {
  jest.doMock(name, () => ({ ...jest.requireActual(name), ...standIn }));
}

beforeEach(() => {
  jest.resetModules();
  for (const mock of [apple, browser].flatMap(Object.values)) mock.mockReset();
});

test('the session is kept in the secure store alone, and is back at a start without the shop', async () => {
  await launch();
  await signIn();
  const session = /osessionid=[^;]+/.exec((await SecureStore.getItemAsync('cookie')) ?? '')?.[0];
  expect(session).toBeDefined();
  expect(String(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()))).not.toContain('osessionid');

  phone.shop.fail({ drop: true, times: Infinity });
  await launch();
  await waitFor(() => expect(require('@/framework/core/http/sessionCookies').getCookie()).toContain(session));
});

test('a kept token whose cookie is gone, as after a new installation, is replaced before the first write', async () => {
  await SecureStore.setItemAsync('cookie', 'ajs_group_id=null; csrftoken=gone;');
  phone.shop.fail({ path: '/csrf_token/', status: 503 });
  await launch();
  await waitFor(() => expect(phone.shop.requests({ path: '/setlang/' })).toMatchObject([{ status: 302 }]));
});

test('a second dialog waits until the first is answered', async () => {
  const { dialogs } = await launch();
  await findTabs();
  for (const title of ['Bir', 'İki']) running.store().dispatch({ type: 'SHOW_ALERT', options: { title, buttons: [] } });
  const titles = () => dialogs.map(([title]) => title);
  expect(titles()).toEqual(['Bir']);
  dialogs[0]?.[2][0].onPress();
  expect(titles()).toEqual(['Bir', 'İki']);
});

test("a web page's frames and films stay in it, and another app's links leave it", async () => {
  const { WebView } = require('@/framework/ui/platform/WebView');
  const onError = jest.fn();
  render(createElement(WebView, { source: { uri: 'https://example.com/' }, sharedCookiesEnabled: true, onError }));
  const { props } = await findNativeView('RNCWebView');

  const answer = jest.spyOn(NativeModules.RNCWebViewModule, 'shouldStartLoadWithLockIdentifier');
  for (const url of ['https://example.com/', 'about:blank', 'about:srcdoc', 'bank-app://pay'])
    props.onShouldStartLoadWithRequest({ nativeEvent: { url, lockIdentifier: 1 } });
  expect(answer.mock.calls.map(([loads]) => loads)).toEqual([true, true, true, false]);

  const fail = (code: number) => {
    const preventDefault = jest.fn();
    const isDefaultPrevented = () => preventDefault.mock.calls.length > 0;
    props.onLoadingError({
      nativeEvent: { domain: 'WebKitErrorDomain', code },
      persist() {},
      preventDefault,
      isDefaultPrevented,
    });
    return isDefaultPrevented() ? 'page stays' : 'page goes';
  };
  expect(fail(204)).toBe('page stays');
  expect(onError).not.toHaveBeenCalled();
  expect(fail(100)).toBe('page goes');
  expect(onError).toHaveBeenCalledTimes(1);
});

test("a phone that doesn't know its connection yet isn't offline", async () => {
  const { reachability } = require('@/framework/core/platform/reachability');
  // What Android says at its start.
  const state = { type: 'unknown', isConnected: false } as NetInfoState;
  const watcher = jest.fn();
  jest.mocked(NetInfo.refresh).mockResolvedValueOnce(state);
  reachability.watch(watcher);
  jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0](state);
  expect([watcher.mock.lastCall, await reachability.check()]).toEqual([[null], null]);
});

test('the app notices that it leaves the front and comes back, but not the moment between', async () => {
  await launch();
  await findTabs();
  const seen = ['background', 'inactive', 'active'].map((state) => {
    for (const [event, listener] of running.reactNative().AppState.addEventListener.mock.calls) {
      if (event === 'change') listener(state);
    }
    return running.state().app.currentAppState;
  });
  expect(seen).toEqual(['APP_ON_BACKGROUND', 'APP_ON_BACKGROUND', 'APP_ON_FOREGROUND']);
});

test("a product's pictures open in the zoom gallery, and its link goes to the share sheet", async () => {
  await launch({ link: 'dozovarare://cicekli-v-yaka-elbise-cam-yesili/' });
  await find('Sepete Ekle');
  const share = jest.spyOn(running.reactNative().Share, 'share').mockResolvedValue({});
  await press('Paylaş');
  expect(share.mock.calls).toMatchObject([[{ message: expect.stringContaining(`${phone.shop.url}cicekli-v-yaka-elbise`) }]]);

  await press(/ 2\/\d+$/);
  const gallery = await waitFor(() => screen.UNSAFE_getByProps({ initialIndex: 1 }));
  const spinners = () => screen.queryAllByTestId('spinner-activity-indicator').length;
  const before = spinners();
  const large = nativeViews('RCTImageView').find(({ props }) => JSON.stringify(props).includes('_size1200x'));
  // Android reports no more than this of a failure.
  large?.props.onError();
  await waitFor(() => expect(spinners()).toBe(before - 1));
  gallery.props.onTap();
  await waitFor(() => expect(screen.UNSAFE_queryByProps({ initialIndex: 1 })).toBeNull());
});

test("the session cookie travels between the web views' host and the app's", async () => {
  const { cookieJar } = require('@/framework/core/platform/cookieJar');
  const manager = require('@preeternal/react-native-cookie-manager').default;
  const get = jest.spyOn(manager, 'get').mockResolvedValue({ osessionid: { name: 'osessionid', value: 'abc' } });
  const set = jest.spyOn(manager, 'set').mockResolvedValue(true);
  await cookieJar.copy('osessionid', 'https://pages.example/', 'https://api.example/');
  await cookieJar.copy('absent', 'https://pages.example/', 'https://api.example/');

  // On iOS the second argument selects the web views' store.
  expect(get).toHaveBeenCalledWith('https://pages.example/', true);
  expect(set.mock.calls).toMatchObject([['https://api.example/', { name: 'osessionid', value: 'abc', path: '/' }]]);

  const setFromResponse = jest.spyOn(manager, 'setFromResponse').mockResolvedValue(true);
  await cookieJar.put('https://pages.example/', 'osessionid=def; Path=/');
  expect(setFromResponse).toHaveBeenCalledWith('https://pages.example/', 'osessionid=def; Path=/');
});

if (Platform.OS === 'ios') {
  test("the phone's own prompt signs a shopper in, with the name that it shares", async () => {
    const fullName = { givenName: 'Ece', familyName: 'Tan', middleName: null };
    apple.signInAsync.mockResolvedValue({
      authorizationCode: 'code',
      identityToken: 'token',
      email: 'ece@example.com',
      fullName,
    });
    await launch();
    await findTabs();
    expect(await running.store().actionsOf('auth').appleLogin()).toBe(true);
    expect(apple.signInAsync.mock.lastCall[0].requestedScopes).toHaveLength(2);

    await waitFor(() => expect(running.state().auth.auth.user).toMatchObject({ firstName: 'Ece' }));
  });
} else {
  test.each([
    ['org.wished', 'org.usual', 'org.wished'],
    ['org.unable', 'org.usual', 'org.usual'],
    ['org.unable', undefined, 'com.android.chrome'],
  ])('a page for %s, with %s as the default browser, opens in %s', async (wished, defaultBrowserPackage, browserPackage) => {
    browser.getCustomTabsSupportingBrowsersAsync.mockResolvedValue({ browserPackages: ['org.wished'], defaultBrowserPackage });
    await require('@/framework/core/platform/inAppBrowser').openInAppBrowser('https://shop.example/', wished);
    expect(browser.openBrowserAsync.mock.calls).toMatchObject([['https://shop.example/', { browserPackage }]]);
  });
}
