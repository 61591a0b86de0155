import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, settled } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const slice = () => app.getState().coupons;

test('the four lists are asked for at once and shown in their order', async () => {
  const release = await app.holding('/account/basket-offers/', actionsOf('coupons').fetchCoupons);
  await settled(1);
  expect(app.asked()).toHaveLength(4);
  expect(app.heard).toEqual(['FETCH_COUPONS_PENDING']);

  expect(await release()).toBe(true);
  expect(app.heard.slice(1)).toEqual([
    'FETCH_BASKET_OFFERS',
    'FETCH_DISCOUNT_ITEMS',
    'FETCH_EXPIRED_BASKET_OFFERS',
    'FETCH_FUTURE_BASKET_OFFERS',
    'FETCH_COUPONS_FULFILLED',
  ]);
  const { basketOffers, discountOffers, expiredOffers, futureOffers } = slice();
  expect([basketOffers, discountOffers, expiredOffers, futureOffers].map(({ length }) => length)).toEqual([3, 2, 2, 1]);
  expect(emptyFields(slice())).toEqual([]);
  expect(basketOffers[0]?.expireDate).toMatch(/^\d\d-\d\d-\d{4}$/);
});

test('the first failure ends the run; what came before it stays, and a second one is not heard of', async () => {
  app.shop.fail({ path: '/account/discount-items/', status: 503 });
  app.shop.fail({ path: '/account/future-basket-offers/', drop: true });
  expect(await actionsOf('coupons').fetchCoupons()).toBe(false);
  await settled();

  expect(app.heard).toEqual(['FETCH_COUPONS_PENDING', 'FETCH_BASKET_OFFERS', 'FETCH_COUPONS_REJECTED']);
  expect(slice()).toMatchObject({ pending: false, basketOffers: { length: 3 }, error: { response: { status: 503 } } });
});
