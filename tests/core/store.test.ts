/*
 * Opens one app for the whole run and checks on it how events reach analytics handlers, how a
 * dispatch path is resolved, what the service container keeps and how plug-ins start. The tests
 * share that app and take back no subscription, so each subscribes under service names of its own.
 * Errors thrown by handlers and plug-ins don't reach the caller; they are read with `takeFaults`.
 */
import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { trackingPermission } from '@/framework/core/platform/trackingPermission';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { navigationChange } from '@/framework/core/store/appEvents';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import type { DispatchPath } from '@/framework/core/store/types';
import { initThirdParties } from '@/plugins';
import { openApp, until } from '@/tests/support/app';
import { takeFaults } from '@/tests/support/faults';

const app = openApp();
afterEach(() => jest.restoreAllMocks());

test("slices get records, analytics gets the shop's own JSON with the states after and before", async () => {
  const basketImpression = jest.fn();
  AnalyticsService.subscribe('service', { basketImpression });
  await actionsOf('basket').fetchBasket();
  await until(() => basketImpression.mock.calls.length);

  // The second state is the one while the request ran, hence `pending: true`. The shop's
  // `total_quantity` is `totalQuantity` in the slice but keeps its spelling in the last argument.
  expect(basketImpression.mock.calls).toMatchObject([
    [{ basket: { pending: false, basket: { totalQuantity: 0 } } }, { basket: { pending: true } }, { total_quantity: 0 }],
  ]);
});

test("events wait for the shopper's decision on tracking, and a handler that fails takes them from no other", async () => {
  let decide = (_status: 'denied') => {};
  jest.spyOn(trackingPermission, 'request').mockReturnValue(new Promise((resolve) => (decide = resolve)));
  const told = jest.fn();
  AnalyticsService.subscribe('broken', { navigationChange: () => JSON.parse('{') });
  AnalyticsService.subscribe('sound', { navigationChange: told });

  navigationChange('Basket');
  // Pending promise callbacks run before `setImmediate` fires, so a handler that was merely a
  // little late would have been called by now.
  await new Promise(setImmediate);
  expect(told).not.toHaveBeenCalled();
  // Even a refusal lets the event through to the handlers: it is the open question that holds it
  // back.
  decide('denied');
  await until(() => told.mock.calls.length);
  expect(told.mock.calls[0][2]).toEqual({ currentPage: 'Basket' });
  expect(takeFaults()).toHaveLength(1);
});

test('a dispatch path that names no action warns and changes nothing', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const found = dispatch((_dispatch, _getState, actionGetter) => actionGetter('basket.fly' as DispatchPath));
  expect(found).toEqual({ type: 'INVALID ACTION' });
  expect(warn).toHaveBeenCalledWith('Action: fly is not found on path : basket.fly ');
});

test('what the app was created with stays, whoever writes later', () => {
  const request = ServiceContainer.get('request');
  ServiceContainer.add('request', jest.fn());
  ServiceContainer.singleton('request', jest.fn());
  expect(ServiceContainer.get('request')).toBe(request);
  expect(app.getState).toBe(ServiceContainer.get('store').getState);
});

test('a plug-in that fails to start stops no other', async () => {
  const init = jest.fn();
  // `throws` fails during the call, `rejects` after it, and `plain` has no `init`. `last` stands
  // behind them and must have run by the time the call returns.
  initThirdParties({
    throws: { init: () => JSON.parse('{') },
    rejects: { init: () => Promise.reject(new Error('No SDK')) },
    plain: {},
    last: { init },
  });
  expect(init).toHaveBeenCalledTimes(1);
  await new Promise(setImmediate);
  expect(takeFaults()).toEqual([expect.stringContaining('JSON'), 'No SDK']);
});
