import { launch, onPhone } from '@/tests/support/nativeApp';
import { findTabs } from '@/tests/support/nativeSteps';

onPhone();

const tracking = { isAvailable: jest.fn(), getTrackingPermissionsAsync: jest.fn(), requestTrackingPermissionsAsync: jest.fn() };
jest.doMock('expo-tracking-transparency', () => tracking);

beforeEach(() => {
  jest.resetModules();
  for (const mock of Object.values(tracking)) mock.mockReset();
});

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

test('the permission is asked for at the start, and the decision reaches the callback once', async () => {
  shopperAnswers('undetermined', 'denied');
  await launch();
  const { callback } = listen();
  await findTabs();
  expect(callback.mock.calls).toEqual([['denied']]);
});
