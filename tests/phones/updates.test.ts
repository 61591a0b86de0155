import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native/pure';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { findTabs, running } from '@/tests/support/nativeSteps';

onPhone();

const updates = { isEnabled: false, checkForUpdateAsync: jest.fn(), fetchUpdateAsync: jest.fn(), reloadAsync: jest.fn() };
jest.doMock('expo-updates', () => ({ ...jest.requireActual('expo-updates'), ...updates }));

beforeEach(() => {
  jest.resetModules();
  updates.isEnabled = false;
  for (const mock of [updates.checkForUpdateAsync, updates.fetchUpdateAsync, updates.reloadAsync]) mock.mockReset();
});

const offer = (check: object, update?: object) => {
  updates.isEnabled = true;
  updates.checkForUpdateAsync.mockResolvedValue(check);
  updates.fetchUpdateAsync.mockResolvedValue({ isNew: true, manifest: { extra: { expoClient: { extra: { update } } } } });
};

test('a mandatory update is downloaded at the start, and runs when the shopper agrees', async () => {
  offer({ isAvailable: true }, { mandatory: true });
  const { dialogs } = await launch();
  await waitFor(() => expect(dialogs).toHaveLength(1));
  expect(updates.reloadAsync).not.toHaveBeenCalled();

  dialogs[0]?.[2][0].onPress();
  await waitFor(() => expect(updates.reloadAsync).toHaveBeenCalled());
});

const FAILED_BEFORE = { isAvailable: false, reason: 'updatePreviouslyFailed' };
test.each([
  ['an optional update', { isAvailable: true }, false, 1],
  ['a rollback', { isAvailable: false, isRollBackToEmbedded: true }, false, 1],
  ['no update', { isAvailable: false }, true, 0],
  ['one that has failed', FAILED_BEFORE, false, 0],
  ['one that a restart has cut off', FAILED_BEFORE, true, 1],
])('offered %s, the app downloads it or not', async (_, check, wasCutOff, downloads) => {
  offer(check);
  if (wasCutOff) await AsyncStorage.setItem('ignoreFailedUpdates', 'false');
  await require('@/framework/core/updates').syncUpdates();
  expect(updates.fetchUpdateAsync).toHaveBeenCalledTimes(downloads);
  expect(updates.reloadAsync).not.toHaveBeenCalled();
});

test('a build without the update service never asks it', async () => {
  await require('@/framework/core/updates').syncUpdates();
  expect(updates.checkForUpdateAsync).not.toHaveBeenCalled();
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
