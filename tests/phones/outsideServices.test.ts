import { waitFor } from '@testing-library/react-native/pure';
import { NativeModules, Platform } from 'react-native';
import type { Json } from '@/framework/core/http/request';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { find, findTabs, running } from '@/tests/support/nativeSteps';

onPhone();

const ACCOUNTS = {
  EXPO_PUBLIC_ADJUST_APP_TOKEN: 'abcdefabcdef',
  EXPO_PUBLIC_ADJUST_EVENT_TOKENS: 'measuringPurchases=order1',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '123456789012345',
  EXPO_PUBLIC_HAS_FACEBOOK_CLIENT_TOKEN: 'true',
  EXPO_PUBLIC_HAS_FIREBASE_FILES: 'true',
  EXPO_PUBLIC_SENTRY_DSN: 'https://key@crashes.example/1',
  EXPO_PUBLIC_WEBINSTATS_COMPANY_ID: '1000',
  EXPO_PUBLIC_WEBINSTATS_DOMAIN: 'demo',
};

const mocksOf = (...names: string[]): Json => Object.fromEntries(names.map((name) => [name, jest.fn()]));
const EMITTER = ['addListener', 'removeListeners'];

const analytics = mocksOf('getAnalytics', 'logEvent');
const messaging = {
  ...mocksOf('getMessaging', 'requestPermission', 'isDeviceRegisteredForRemoteMessages', 'registerDeviceForRemoteMessages'),
  getToken: async () => 'push',
};
const sentry = mocksOf('init', 'setTags');
// The attribution package's own script runs, over a stand-in for its native module.
const adjust = mocksOf(
  'initSdk',
  'trackEvent',
  'trackThirdPartySharing',
  'setPushToken',
  'setDeferredDeeplinkCallbackImplemented',
  ...EMITTER,
);
const webinstats = mocksOf('execute', 'addItem', 'setPushClickCallback', ...EMITTER);
Object.assign(NativeModules, { Adjust: adjust, AdjustEventEmitter: adjust, Webinstats: webinstats });

const facebookMock = () => {
  const shipped = jest.requireActual('react-native-fbsdk-next/jest/mocks').default;
  Object.assign(shipped.Settings, mocksOf('setAutoLogAppEventsEnabled', 'setGraphAPIVersion', 'setAdvertiserTrackingEnabled'));
  return shipped;
};

const imported: string[] = [];
for (const [name, make] of Object.entries({
  '@react-native-firebase/analytics': () => analytics,
  '@react-native-firebase/app': () => ({}),
  '@react-native-firebase/messaging': () => messaging,
  '@sentry/react-native': () => sentry,
  'react-native-adjust': () => jest.requireActual('react-native-adjust'),
  'react-native-fbsdk-next': facebookMock,
})) {
  jest.doMock(name, () => {
    imported.push(name);
    return make();
  });
}

/** The shopper reads the tracking question before they allow it. */
const tracking = { status: 'undetermined' };
jest.doMock('expo-tracking-transparency', () => ({
  isAvailable: () => true,
  getTrackingPermissionsAsync: async () => ({ ...tracking }),
  requestTrackingPermissionsAsync: async () => {
    await new Promise((read) => setTimeout(read, 50));
    tracking.status = 'granted';
    return { ...tracking };
  },
}));

const launchWithAccounts = () => {
  Object.assign(process.env, ACCOUNTS);
  return launch();
};

/** The app's own modules are asked for after the launch, so that they are the running app's. */
const startUpIsOver = async () => {
  await findTabs();
  await new Promise((over) => require('@/framework/core/analytics/AnalyticsService').AnalyticsService.afterStartUp(over));
};

const completeOrder = () => {
  const piece = { id: 1, price: '80.00', tax_rate: '10', product: { pk: 11, sku: 'P11', name: 'Elbise' } };
  const order = { number: '5001', amount: '80.00', currency: { value: 'try' }, orderitem_set: [piece] };
  running.store().dispatch({ type: 'FETCH_CHECKOUT_COMPLETED_SUCCESS', data: { order } });
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  for (const name of Object.keys(ACCOUNTS)) delete process.env[name];
  imported.length = 0;
});

test('without an account the app starts, imports no SDK and calls no native module', async () => {
  await launch();
  await startUpIsOver();
  completeOrder();
  await new Promise((settled) => setTimeout(settled, 50));

  expect(imported).toEqual([]);
  expect(webinstats.execute).not.toHaveBeenCalled();
});

test('with accounts each SDK starts and receives the purchase', async () => {
  await launchWithAccounts();
  expect(imported.filter((name) => name.includes('firebase'))).toEqual([]);
  await startUpIsOver();
  completeOrder();

  await waitFor(() =>
    expect(analytics.logEvent).toHaveBeenCalledWith(undefined, 'purchase', expect.objectContaining({ value: 80 })),
  );
  expect(webinstats.execute).toHaveBeenCalledWith(expect.objectContaining({ trid: '5001', am: '80.00' }));
  expect(require('react-native-fbsdk-next').AppEventsLogger.logPurchase.mock.calls).toMatchObject([
    [80, 'TRY', { fb_order_id: '5001', fb_content_id: '[11]' }],
  ]);
  expect(adjust.initSdk.mock.calls).toMatchObject([
    [{ appToken: 'abcdefabcdef', environment: 'production', isSendingInBackgroundEnabled: true }],
  ]);
  expect(adjust.trackEvent.mock.calls).toMatchObject([[{ eventToken: 'order1', revenue: 80, deduplicationId: '5001' }]]);
  expect(adjust.setPushToken).toHaveBeenCalledWith('push');
  expect(sentry.init.mock.calls).toMatchObject([[{ dsn: ACCOUNTS.EXPO_PUBLIC_SENTRY_DSN, denyUrls: [expect.any(RegExp)] }]]);
  if (Platform.OS === 'ios') await waitFor(() => expect(messaging.requestPermission).toHaveBeenCalled());
});

test("the social network gets the shopper's answer to the tracking question, and product keys that its catalogue knows", async () => {
  tracking.status = 'undetermined';
  await launchWithAccounts();
  const { AppEventsLogger, Settings } = require('react-native-fbsdk-next');
  await startUpIsOver();
  expect(Settings.setAdvertiserTrackingEnabled.mock.calls).toEqual([[false], [true]]);

  running.store().dispatch({ type: 'ADDED_TO_CART_FULFILLED', data: { product: { pk: 5173 }, quantity: 1 } });
  // Android's half gets each number as a fraction.
  const key = Platform.OS === 'ios' ? 5173 : '5173';
  await waitFor(() =>
    expect(AppEventsLogger.logEvent).toHaveBeenCalledWith(
      'fb_mobile_add_to_cart',
      expect.objectContaining({ fb_content_id: key }),
    ),
  );
});

test('a push click during the start-up opens its link', async () => {
  await launchWithAccounts();
  const payload = { l: 'dozovarare://cicekli-v-yaka-elbise-cam-yesili/' };
  if (Platform.OS === 'ios') webinstats.setPushClickCallback.mock.lastCall[1](payload);
  else running.reactNative().DeviceEventEmitter.emit('pushClicked', payload);

  await find('Sepete Ekle');
});
