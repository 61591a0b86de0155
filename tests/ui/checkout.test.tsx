/** @jest-environment jsdom */

import { runInNewContext } from 'node:vm';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { integrationMaps } from '@/config/integrationMaps';
import type { Json } from '@/framework/core/http/request';
import { cookieJar } from '@/framework/core/platform/cookieJar';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { navigationChange } from '@/framework/core/store/appEvents';
import { actionsOf } from '@/framework/core/store/hooks';
import { afterLoadScript, beforeContentScript } from '@/framework/screens/buying/checkout/pageScripts';
import { useWebCheckout } from '@/framework/screens/buying/checkout/useWebCheckout';
import { addressText, deducted, maskedPhone } from '@/framework/screens/buying/checkoutSuccess/orderTexts';
import { useCompletedOrder } from '@/framework/screens/buying/checkoutSuccess/useCompletedOrder';
import { useOrderReport } from '@/framework/screens/buying/shared/useOrderReport';
import { dataContainers } from '@/src/containers';
import { openCore } from '@/tests/support/core';

const SHOP = 'https://shop.example';
const ORDER_PAGE = `${SHOP}/orders/completed/k1/`;
const ORDER_DATA = '/orders/completed/k1/?format=json';

/** The containers in front of a shop that gives these bodies, by how an address begins, and refuses all else. */
const open = (bodies: Record<string, () => unknown>, project = {}) => {
  const maps = {
    ...integrationMaps,
    urls: { ...integrationMaps.urls, BASE_URL: `${SHOP}/`, SHOP_URL: 'https://pages.example/' },
  };
  const { request } = openCore({ maps, project });
  for (const container of Object.values(dataContainers)) container.init(request, maps);
  // The store takes the containers' mappers, which exist only now.
  const { heard } = openCore({ maps, project, slices: dataContainers });
  ServiceContainer.remove('dataContainers');
  ServiceContainer.add('dataContainers', dataContainers);
  request.mockImplementation(async ({ url }) => {
    const body = Object.entries(bodies).find(([start]) => url.includes(start))?.[1];
    if (!body) throw { message: 'Network Error' };
    return { status: 200, headers: {}, url, data: await body() };
  });

  const navigation: Json = { dispatch: jest.fn(), isFocused: () => true, addListener: () => () => {} };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={ServiceContainer.get('store')}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'checkout', name: 'Checkout' }}>{children}</NavigationRouteContext>
      </NavigationContext>
    </Provider>
  );
  return { heard, navigation, wrapper };
};

describe('the checkout', () => {
  const openCheckout = async (project?: object) => {
    const { heard, navigation, wrapper } = open({ 'orders/checkout/': () => ({}) }, project);
    const { result } = renderHook(useWebCheckout, { wrapper });
    await waitFor(() => expect(result.current.stage).toBe('open'));
    expect(heard.splice(0)).toEqual(['WEB_CHECKOUT_OPENED']);
    const post = (message: unknown, url = `${SHOP}/orders/checkout/`) =>
      act(async () => result.current.onMessage({ nativeEvent: { url, data: JSON.stringify(message) ?? '{broken' } }));
    /** The orders that the navigation was told to confirm. */
    const confirmed = () =>
      navigation.dispatch.mock.calls.map(([open]: Json) => open({ routes: [{ name: 'HomePage' }] }).payload.routes[1].params.url);
    return { result, post, confirmed, told: () => heard.filter((type) => !type.includes('BASKET')) };
  };

  test.each([
    [{ event: 'add_payment_info', ecommerce: {} }, ['ADD_PAYMENT_INFO']],
    [{ event: 'add_shipping_info', url: ORDER_PAGE }, ['ADD_SHIPPING_INFO', 'WEB_CHECKOUT_URL']],
    [{ url: '/orders/completed/k1/' }, ['WEB_CHECKOUT_URL']],
    [{ event: 'purchase', url: `${SHOP}/bank/completed/` }, []],
    [{ url: [ORDER_PAGE] }, []],
    [null, []],
    [undefined, []],
  ])('takes the shop’s message %j for %j', async (message, types) => {
    const { post, told } = await openCheckout();
    await post(message);
    expect(told()).toEqual(types);
  });

  test.each(['https://bank.example/', `${SHOP}.bank.example/`, 'null', '', 'about:blank'])(
    'doesn’t listen to a page at "%s"',
    async (sender) => {
      const { post, told } = await openCheckout();
      await post({ event: 'add_payment_info', url: ORDER_PAGE }, sender);
      expect(told()).toEqual([]);
    },
  );

  test.each([
    [SHOP, { isMobileApp: true, cookie: 'ajs_group_id=null;', display: 'none' }],
    ['https://bank.example', {}],
  ])('runs its scripts so that a page of %s ends up with %j', (origin, changes) => {
    open({});
    // One record stands for window, document and the header's style: whatever a script sets, it sets here.
    const changed = Object.create({ querySelector: () => ({ style: changed }) });
    const page = { location: { origin }, window: changed, document: changed, $: () => ({ hide() {}, on() {} }) };
    for (const script of [beforeContentScript(), afterLoadScript()]) runInNewContext(script, page);
    expect({ ...changed }).toEqual(changes);
  });

  test('reports an order once, however often the page tells of it', async () => {
    const { result, post, told, confirmed } = await openCheckout();
    act(() => result.current.onNavigation({ url: ORDER_PAGE, canGoBack: true }));
    await post({ url: `${ORDER_PAGE}?from=bank` });
    expect(told()).toEqual(['WEB_CHECKOUT_URL']);
    expect(confirmed()).toEqual([ORDER_DATA]);
  });

  test('of a web-hosted shop takes the pages’ session over first, and confirms the order even if that fails', async () => {
    const { post, told, confirmed } = await openCheckout({ webEnv: { webHosted: true } });
    let fail = () => {};
    const copy = jest.spyOn(cookieJar, 'copy').mockReturnValue(new Promise((_, reject) => (fail = reject)));
    await post({ url: ORDER_PAGE });
    expect(copy).toHaveBeenCalledWith('osessionid', 'https://pages.example/', `${SHOP}/`);
    expect(told()).toEqual([]);

    await act(async () => fail());
    expect(confirmed()).toHaveLength(1);
  });
});

describe('a payment page that was left', () => {
  const linesOf = (...ids: number[]) => ids.map((id) => ({ id, product: { pk: id } }));
  const now = { basketitem_set: linesOf(1, 2), user: {} };
  const warnings = (heard: string[]) => heard.filter((type) => type === 'SHOW_ALERT').length;

  test.each([
    ['warns of an order that the shop places late', () => {}, 1],
    ['warns at once when another request finds the basket empty', () => actionsOf('basket').fetchBasket(), 1, 0],
    ['warns also while one of several lines is removed', () => actionsOf('basket').setQuantity(1, 0, {} as Json), 1, 0],
    ['says nothing once the shopper has cleared the basket', () => actionsOf('basket').cleanBasket(), 0],
    [
      'says nothing once they have removed all lines, faster than the shop responds',
      () => {
        now.basketitem_set = linesOf(2);
        void actionsOf('basket')
          .setQuantity(1, 0, {} as Json)
          .then(() => (now.basketitem_set = []));
        void actionsOf('basket').setQuantity(2, 0, {} as Json);
      },
      0,
    ],
    ['says nothing once they have signed out', () => actionsOf('auth').clearAuthState(), 0],
    ['says nothing if their session has ended', () => (now.user = {}), 0],
    ['says nothing once another order has been confirmed', () => actionsOf('webCheckout').checkoutSuccess(ORDER_PAGE), 0],
    ['leaves the warning to the next payment page', () => navigationChange('Checkout'), 0],
  ])('%s', async (_, meanwhile, expected, wait = 5_000) => {
    jest.useFakeTimers();
    Object.assign(now, { basketitem_set: linesOf(1, 2), user: { pk: 1 } });
    const { heard, wrapper } = open({ 'baskets/basket/': () => ({ basket: now }), current_user: () => now.user });
    navigationChange('Basket');
    actionsOf('auth').currentUserFulfilled(now.user);
    await actionsOf('basket').fetchBasket();

    renderHook(() => useOrderReport(), { wrapper }).unmount();
    await jest.advanceTimersByTimeAsync(5_000);
    now.basketitem_set = [];
    meanwhile();
    await jest.advanceTimersByTimeAsync(wait);
    jest.useRealTimers();
    expect(warnings(heard)).toBe(expected);
  });

  test('says nothing when a guest signs in, whose lines then move to the member’s basket', async () => {
    jest.useFakeTimers();
    let basketitem_set = linesOf(1);
    const { heard, wrapper } = open({
      'baskets/basket/': () => ({ basket: { basketitem_set } }),
      current_user: () => ({ pk: 1 }),
    });
    actionsOf('auth').clearAuthState();
    await actionsOf('basket').fetchBasket();
    renderHook(() => useOrderReport(), { wrapper }).unmount();
    await jest.advanceTimersByTimeAsync(5_000);
    basketitem_set = linesOf(2);
    await actionsOf('auth').getCurrentUserForLogin();
    await jest.advanceTimersByTimeAsync(20_000);
    jest.useRealTimers();
    expect(warnings(heard)).toBe(0);
  });

  test.each([
    ['ordered', undefined, [], [1, 0]],
    ['unpaid', undefined, linesOf(1), [0, 1]],
    ['ordered after all', { basketitem_set: linesOf(1) }, [], [1, 1]],
  ])('is watched until the shop has answered that it is %s, whatever else fails meanwhile', async (_, first, left, outcome) => {
    jest.useFakeTimers();
    let basket: object | undefined = { basketitem_set: linesOf(1) };
    const cancel = jest.fn();
    const { heard, wrapper } = open({ 'baskets/basket/': () => basket && { basket }, 'provider-cancel/': cancel });
    await actionsOf('basket').fetchBasket();
    basket = first;
    renderHook(() => useOrderReport({ isFast: true }), { wrapper }).unmount();
    await jest.advanceTimersByTimeAsync(5_000);
    basket = undefined;
    void actionsOf('basket').setQuantity(1, 3, {} as Json);
    await jest.advanceTimersByTimeAsync(30_000);
    basket = { basketitem_set: left };
    await jest.advanceTimersByTimeAsync(20_000);
    jest.useRealTimers();
    expect([warnings(heard), cancel.mock.calls.length]).toEqual(outcome);
  });
});

describe('the completed order', () => {
  const listOf = (count: number) => ({ results: Array.from({ length: count }, (_, id) => ({ id, orderitem_set: [] })) });
  const firsts = (heard: string[]) => heard.filter((type) => type === 'FIRST_PURCHASE_ORDERED').length;

  /** Opens the screen's half that loads, and gives every order number that it has offered to be rendered. */
  const show = async (wrapper: ReturnType<typeof open>['wrapper']) => {
    const drawn = new Set<string | undefined>();
    const { result, unmount } = renderHook(
      () => {
        const shown = useCompletedOrder(ORDER_DATA);
        drawn.add(shown.order?.number);
        return shown;
      },
      { wrapper },
    );
    await waitFor(() => expect(result.current.pending).toBe(false));
    unmount();
    return [...drawn].filter(Boolean);
  };

  test.each([
    ['arrives', () => listOf(2)],
    ['fails', () => Promise.reject({ message: 'Network Error' })],
  ])('of a second purchase is not taken for the first, when the new list of orders %s', async (_, secondList) => {
    const list = jest.fn().mockReturnValueOnce(listOf(1)).mockImplementation(secondList);
    const order = jest
      .fn()
      .mockReturnValueOnce({ order: { number: 'A' } })
      .mockReturnValue({ order: { number: 'B' } });
    const { heard, wrapper } = open({ '/users/orders/': list, [ORDER_DATA]: order });

    expect([await show(wrapper), firsts(heard)]).toEqual([['A'], 1]);
    expect([await show(wrapper), firsts(heard)]).toEqual([['B'], 1]);
  });

  test('that didn’t arrive is no first purchase', async () => {
    const { heard, wrapper } = open({ '/users/orders/': () => listOf(1) });
    expect([await show(wrapper), firsts(heard)]).toEqual([[], 0]);
  });

  test.each([
    [
      { district: { name: 'Caferağa' }, township: { name: 'Kadıköy' }, city: { name: 'İstanbul' } },
      'No: 5 Caferağa/Kadıköy, İstanbul',
    ],
    [{ district: null, township: { name: 'Adalar' } }, 'No: 5/Adalar'],
    [{}, 'No: 5'],
    [{ line: null, township: { name: 'Adalar' } }, 'Adalar'],
  ])('writes the places %j as "%s"', (places, written) => {
    expect(addressText({ line: 'No: 5', ...places })).toBe(written);
  });

  test('hides most of a phone number, also of one that the shop sends as a number', () => {
    expect(['05001112233', 5001112233].map(maskedPhone)).toEqual(['0500 *** ** 33', '5001 *** ** 33']);
  });

  test('takes a discount off, unless it is none', () => {
    expect(['10.50', '25', '0.00', undefined].map(deducted)).toEqual([-10.5, -25, '0.00', undefined]);
  });
});
