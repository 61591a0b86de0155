import { type NavigationAction, StackRouter } from '@react-navigation/core';
import { navigateToWidgetDirection } from '@/framework/core/navigation/helpers';
import { NavigationService } from '@/framework/core/navigation/service';
import { backToExisting } from '@/framework/core/navigation/stackRouter';

const options = { routeNames: ['Home', 'List', 'Product', 'Basket'], routeParamList: {}, routeGetIdList: {} };
const held = ['Home:h', 'List:l', 'Product:p'];

test.each([
  [{ name: 'List' }, 'Home List*'],
  [{ name: 'Basket' }, 'Home List Product Basket*'],
  [{ name: 'Product', key: 'p' }, 'Home List Product*'],
  [{ name: 'Product', key: 'other' }, 'Home List Product Product*'],
  [{ name: 'List', key: 'l' }, 'Home List*'],
  [{ name: 'Nowhere', key: 'n' }, undefined],
])('opening %j over a product page leaves the stack %j', (target, stack) => {
  const original = StackRouter({});
  const routes = held.map((route) => ({ name: route.slice(0, -2), key: route.slice(-1) }));
  const state = original.getRehydratedState({ routes }, options);
  const opening: NavigationAction = { type: 'NAVIGATE', payload: { ...target, params: { fresh: true } } };

  const open = (current: typeof state): typeof state | null =>
    backToExisting(original as never).getStateForAction(current, opening, options);
  const namesOf = (stack: typeof state | null) => stack?.routes.map(({ name, params }) => (params ? `${name}*` : name)).join(' ');
  const opened = open(state);
  expect(namesOf(opened)).toBe(stack);
  expect(namesOf(opened && open(opened))).toBe(stack);
});

test('listeners that wait for the start run once, in their order', () => {
  const ran: number[] = [];
  for (const number of [1, 2]) NavigationService.addListener('onReady', () => ran.push(number));
  NavigationService.navigationOnReady();
  NavigationService.navigationOnReady();
  expect(ran).toEqual([1, 2]);
});

test.each([
  [
    'ProductList',
    '/elbise/?sorter=price&renk=a%2520b&yeni',
    { url: '/elbise/', filters: [{ sorter: 'price' }, { renk: 'a b' }, { yeni: '' }] },
  ],
  ['ProductList', '/indirim-%/', { url: '/indirim-%/' }],
  ['WebViewPages', 'https://shop.example/a%20b', { webViewUrl: 'https://shop.example/a%20b' }],
])('content that points to %s at %s opens it', (name, address, params) => {
  const dispatch = jest.fn();
  navigateToWidgetDirection(name, address, 'Yaz', { dispatch });
  expect(dispatch.mock.calls[0][0].payload).toEqual({ name, params: { title: 'Yaz', safelyTranslation: true, ...params } });
});
