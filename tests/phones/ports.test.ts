import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, waitFor } from '@testing-library/react-native/pure';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { find, findTabs, press, running, signIn } from '@/tests/support/nativeSteps';

// The ports that no screen reaches on its way. Only the packages behind them are replaced.

const phone = onPhone();

const tracking = { isAvailable: jest.fn(), getTrackingPermissionsAsync: jest.fn(), requestTrackingPermissionsAsync: jest.fn() };
const updates = { isEnabled: false, checkForUpdateAsync: jest.fn(), fetchUpdateAsync: jest.fn(), reloadAsync: jest.fn() };
const apple = { signInAsync: jest.fn() };
const browser = { getCustomTabsSupportingBrowsersAsync: jest.fn(), openBrowserAsync: jest.fn() };

jest.doMock('expo-tracking-transparency', () => tracking);
for (const [name, standIn] of Object.entries({
  'expo-updates': updates,
  'expo-apple-authentication': apple,
  'expo-web-browser': browser,
})) {
  jest.doMock(name, () => ({ ...jest.requireActual(name), ...standIn }));
}

beforeEach(() => {
  jest.resetModules();
  updates.isEnabled = false;
  for (const mock of [tracking, updates, apple, browser].flatMap(Object.values)) mock.mockReset?.();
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

describe('the tracking permission', () => {
  /** The prompt gives these in turn, and then stays with the last. */
  const shopperAnswers = (...statuses: string[]) => {
    tracking.isAvailable.mockReturnValue(statuses.length > 0);
    tracking.getTrackingPermissionsAsync.mockImplementation(async () => ({ status: statuses[0] }));
    tracking.requestTrackingPermissionsAsync.mockImplementation(async () => ({
      status: statuses.length > 1 ? statuses.shift() : statuses[0],
    }));
  };
  const listen = () => {
    const { Tracking } = require('@/framework/core/analytics/tracking');
    const callback = jest.fn();
    Tracking.setStatusCallback(callback);
    return { Tracking, callback };
  };

  test.each([
    { answers: ['granted'], retry: false, reported: ['authorized'], allowed: true },
    { answers: ['denied'], retry: false, reported: ['denied'], allowed: false },
    { answers: [], retry: false, reported: ['unavailable'], allowed: true },
    { answers: ['undetermined', 'granted'], retry: false, reported: [], allowed: true },
    { answers: ['undetermined', 'granted'], retry: true, reported: ['authorized'], allowed: true },
    { answers: ['undetermined'], retry: true, reported: [], allowed: false },
  ])('after $answers, retry $retry, the callback has $reported', async ({ answers, retry, reported, allowed }) => {
    shopperAnswers(...answers);
    const { Tracking, callback } = listen();
    await Tracking.check(retry);
    expect(callback.mock.calls.flat()).toEqual(reported);

    tracking.requestTrackingPermissionsAsync.mockClear();
    expect(await Tracking.getStatus()).toBe(allowed);
    expect(tracking.requestTrackingPermissionsAsync).not.toHaveBeenCalled();
  });

  test('is asked for at the start, and the decision reaches the callback once', async () => {
    shopperAnswers('undetermined', 'denied');
    await launch();
    const { callback } = listen();
    await findTabs();
    expect(callback.mock.calls).toEqual([['denied']]);
  });
});

describe('bundle updates', () => {
  const offer = (check: object, update?: object) => {
    updates.isEnabled = true;
    updates.checkForUpdateAsync.mockResolvedValue(check);
    updates.fetchUpdateAsync.mockResolvedValue({ isNew: true, manifest: { extra: { expoClient: { extra: { update } } } } });
  };

  test('a mandatory one is downloaded at the start, and runs when the shopper agrees', async () => {
    offer({ isAvailable: true }, { mandatory: true });
    const { dialogs } = await launch();
    await waitFor(() => expect(dialogs).toHaveLength(1));
    expect(updates.reloadAsync).not.toHaveBeenCalled();

    dialogs[0]?.[2][0].onPress();
    await waitFor(() => expect(updates.reloadAsync).toHaveBeenCalled());
  });

  const FAILED_BEFORE = { isAvailable: false, reason: 'updatePreviouslyFailed' };
  test.each([
    ['an optional one', { isAvailable: true }, false, 1],
    ['a rollback', { isAvailable: false, isRollBackToEmbedded: true }, false, 1],
    ['none', { isAvailable: false }, true, 0],
    ['one that has failed', FAILED_BEFORE, false, 0],
    ['one that a restart has cut off', FAILED_BEFORE, true, 1],
  ])('offered %s', async (_, check, wasCutOff, downloads) => {
    offer(check);
    if (wasCutOff) await AsyncStorage.setItem('ignoreFailedUpdates', 'false');
    await require('@/framework/core/updates').syncUpdates();
    expect(updates.fetchUpdateAsync).toHaveBeenCalledTimes(downloads);
    expect(updates.reloadAsync).not.toHaveBeenCalled();
  });

  test('a build without the service never asks it', async () => {
    await require('@/framework/core/updates').syncUpdates();
    expect(updates.checkForUpdateAsync).not.toHaveBeenCalled();
  });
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

test('a language that is written from the right turns the layout and restarts the app', async () => {
  updates.isEnabled = true;
  await launch();
  await findTabs();
  const { I18nManager } = running.reactNative();
  const calls = [jest.spyOn(I18nManager, 'allowRTL'), jest.spyOn(I18nManager, 'forceRTL')];
  const { Language } = require('@/framework/core/locale/language');
  await Language.select({ ...Language.getAll()[1], isRTL: true });

  for (const call of calls) expect(call).toHaveBeenCalledWith(true);
  expect(updates.reloadAsync).toHaveBeenCalled();
});

test("a product's pictures open in the zoom gallery, and its link goes to the share sheet", async () => {
  await launch({ link: 'dozovarare://cicekli-v-yaka-elbise-cam-yesili/' });
  await find('Sepete Ekle');
  const share = jest.spyOn(running.reactNative().Share, 'share').mockResolvedValue({});
  await press('Paylaş');
  expect(share.mock.calls).toMatchObject([[{ message: expect.stringContaining(`${phone.shop.url}cicekli-v-yaka-elbise`) }]]);

  await press(/ 2\/\d+$/);
  const gallery = await waitFor(() => screen.UNSAFE_getByProps({ initialIndex: 1 }));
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
