/*
 * Checks that a shopper's data don't outlive their session in the store. `useTheApp` fills the
 * slices by buying, browsing and loading, `traces` then collects texts that identify the shopper,
 * and `found` looks for them in the whole serialised state. Each way of leaving is followed by
 * `expectNothingLeft`, once with the store at rest and once with answers held back until the
 * shopper has gone. The traces are read from the state itself, so they must be taken before
 * leaving. The remaining tests cover the next shopper, late answers around a sign-out and a guest
 * who signs in.
 */
import { activeList } from '@/framework/containers/productList/routeState';
import { request } from '@/framework/core/http/request';
import { actionsOf } from '@/framework/core/store/hooks';
import { dataContainers } from '@/src/containers';
import { openApp, settled, signIn } from '@/tests/support/app';
import { article } from '@/tests/support/data';
import { shopClient } from '@/tests/support/shopClient';
import { AYSE, MEHMET, PASSWORD } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const state = () => app.getState();
const FAVOURITES = '/wishlists/favourite-products/';
const GIFT_NOTE = 'İyi ki doğdun';

/** These hold nothing but what is the shopper's own. */
const PERSONAL = [
  'accountSettings',
  'address',
  'collectionDetail',
  'collectionList',
  'coupons',
  'email',
  'favouriteList',
  'notifications',
  'oldOrders',
  'orders',
  'password',
  'profile',
  'webCheckout',
] as const;

const fillBasket = async () => {
  await actionsOf('basket').addToCart(article('meadow-dress-pine', 'M'), 1, {});
  // The note belongs to a basket line, whose id is known only after `addToCart` has put the line
  // into the state.
  await actionsOf('basket').setGiftNote(state().basket.basket.products?.[0]?.basketItem.id ?? 0, GIFT_NOTE);
};

/**
 * Gives the address of the provider's page, which the selection step leaves in the checkout slice.
 */
const startFastCheckout = async () => {
  await actionsOf('checkout').providerIndexPage();
  await actionsOf('checkout').providerSelectionPage({ pk: 4 });
  return state().checkout.providers.redirect_url;
};

/** Every load of the shopper's own data, in an order in which each finds what it needs. */
const LOADS: [path: string, start: () => Promise<unknown>][] = [
  ['/users/profile/', () => actionsOf('profile').fetchProfile()],
  ['/users/profile/', () => actionsOf('notifications').fetchProfile()],
  ['/address/detailed/', () => actionsOf('address').fetchAddress()],
  ['/users/cancelled-orders/', () => actionsOf('orders').fetchRefunds()],
  ['/users/orders/', () => actionsOf('orders').fetchOrders()],
  ['/users/orders/', () => actionsOf('orders').fetchOrderDetail(state().orders.orders[0]?.id ?? 0)],
  ['/users/old-orders/', () => actionsOf('oldOrders').fetchOldOrders()],
  ['/users/old-orders/', () => actionsOf('oldOrders').fetchOldOrderDetail(state().oldOrders.oldOrders[0]?.id ?? 0)],
  ['/account/basket-offers/', () => actionsOf('coupons').fetchCoupons()],
  [FAVOURITES, () => actionsOf('favouriteList').getInitialFavourites()],
  ['/wishlists/user-collections/', () => actionsOf('collectionList').fetchCollections()],
  [
    '/wishlists/user-collections/',
    () => actionsOf('collectionDetail').fetchCollection(state().collectionList.collections[0]?.pk ?? 0),
  ],
  ['/orders/', () => actionsOf('webCheckout').getCheckoutCompleted(state().webCheckout.url ?? '')],
  ['/orders/checkout/', () => actionsOf('checkout').fetchCheckout()],
  ['/baskets/basket/', () => actionsOf('basket').fetchBasket()],
  [FAVOURITES, () => actionsOf('productDetail').fetchFavouriteStatus(state().productDetail.product.pk ?? 0)],
];

/**
 * Names the places that show a favourite at present. However many products of the list are marked,
 * `slice` reduces them to one 'list', so the result can be compared with a fixed array.
 */
const hearts = () => [
  ...activeList(state().productList)
    .products.flatMap(({ favourite }) => (favourite ? 'list' : []))
    .slice(0, 1),
  ...(state().productDetail.favourite ? ['page'] : []),
  ...(state().basket.favourites.length ? ['basket'] : []),
];

/** Buys something, and then looks at everything. */
const useTheApp = async () => {
  await fillBasket();
  // Opening the provider's page completes the purchase and answers with a redirect. Its `location`
  // may be relative, so it is resolved against the shop's address before `checkoutSuccess` gets
  // it.
  const { headers } = await shopClient(app.shop.url).page(await startFastCheckout(), {});
  actionsOf('webCheckout').checkoutSuccess(new URL(headers.location ?? '', app.shop.url).href);
  await settled();

  // The purchase emptied the basket. A second one is filled so that the basket and checkout slices
  // also hold something that must disappear, next to the completed order.
  await fillBasket();
  await startFastCheckout();
  const { pk = 0, url = '', name = '' } = state().basket.basket.products?.[0] ?? {};
  // A refusal is ignored because the product is a favourite either way, and that is what the
  // hearts below depend on.
  await request({ method: 'POST', url: FAVOURITES, data: { product: pk } }).catch(() => 'it was one already');
  await actionsOf('productDetail').getInitialProduct(url, 'page');
  // Searching by the product's name brings the same favourite into the list that the product page
  // already shows.
  await actionsOf('productList').getInitialProducts({ filters: [{ search_text: name }] }, 'list');
  await actionsOf('productList').fetchFavouriteStatus();
  actionsOf('basket').fetchFavouriteStatus();
  // The loads run one after another because some take their id from the state that an earlier one
  // filled, as the order detail does. Each must report success: a slice that stayed empty would
  // pass the later checks without proving anything.
  for (const [, start] of LOADS) expect(await start()).toBe(true);
  await settled();
  expect(hearts()).toEqual(['list', 'page', 'basket']);
};

/** Texts that only this shopper's data hold. */
const traces = () => {
  // A value that is missing here becomes the text 'undefined'. JSON leaves undefined fields out,
  // so the comparison in `beforeEach` would then fail instead of letting an empty trace through.
  const { address, orders, oldOrders, coupons, collectionList, checkout, webCheckout } = state();
  return [
    'Ayşe',
    AYSE,
    '05321234567',
    GIFT_NOTE,
    address.address[0]?.line,
    orders.orders[0]?.number,
    oldOrders.oldOrders[0]?.number,
    coupons.basketOffers[0]?.voucherCode,
    collectionList.collections[0]?.slug,
    checkout.providers.redirect_url,
    webCheckout.url,
  ].map(String);
};
/**
 * Gives back the texts themselves and not a count, so a failed expectation names what was left
 * behind.
 */
const found = (texts: string[]) => texts.filter((text) => JSON.stringify(state()).includes(text));

/**
 * Without `nextShopper` the user must be exactly false; with one, the user must be that shopper.
 */
const expectNothingLeft = (texts: string[], nextShopper?: string) => {
  expect(found(texts)).toEqual([]);
  expect(hearts()).toEqual([]);
  expect(state().auth.auth.user).toEqual(nextShopper ? expect.objectContaining({ email: nextShopper }) : false);
  expect(state().basket).toMatchObject({ pending: false, basket: { products: [] } });
  // The slice must equal the state its container declares. The key is wrapped around both sides so
  // that a failure tells which slice it was.
  for (const key of PERSONAL) expect({ [key]: state()[key] }).toEqual({ [key]: dataContainers[key].parts.state });
};

describe.each([
  { way: 'signing out', leave: () => actionsOf('auth').logOut() },
  {
    way: 'an expired session',
    // The sessions end on the shop's side alone. The app learns of it when it asks for the current
    // user and gets none.
    leave: async () => {
      app.shop.expireSessions();
      await actionsOf('auth').getCsrf();
      await actionsOf('auth').getCurrentUser();
    },
  },
  {
    way: "another shopper's sign-in on a page of the shop",
    nextShopper: MEHMET,
    // The request goes round the `auth` actions, as a form on a web page would, so the store still
    // holds the former shopper until `getCurrentUser` answers with another.
    leave: async () => {
      await request({ method: 'POST', url: '/users/login/', data: { username: MEHMET, password: PASSWORD } });
      await actionsOf('auth').getCurrentUser();
    },
  },
])('$way', ({ leave, nextShopper }) => {
  let texts: string[];
  beforeEach(async () => {
    await useTheApp();
    texts = traces();
    // Every trace must be present before leaving, or its absence afterwards would mean nothing.
    expect(found(texts)).toEqual(texts);
  });

  test('leaves nothing of the shopper', async () => {
    await leave();
    await settled();
    expectNothingLeft(texts, nextShopper);
  });

  test('lets no answer in that was still on its way', async () => {
    await actionsOf('productList').refreshProduct();
    // `late` collects the functions that let the held answers through. Its length is passed to
    // `settled` because that many requests can't finish yet and must not be waited for.
    const late: (() => Promise<unknown>)[] = [await app.holding(FAVOURITES, actionsOf('productList').fetchFavouriteStatus)];
    late.push(await app.holding('/current_user/', actionsOf('auth').getCurrentUser));
    await settled(late.length);
    for (const [path, start] of LOADS) {
      late.push(await app.holding(path, start));
      await settled(late.length);
    }
    await leave();
    await settled(late.length);

    // The answers are released only after the shopper has left and the rest has come to rest, so
    // whatever then appears in the state came from a late answer.
    await Promise.all(late.map((release) => release()));
    await settled();
    expectNothingLeft(texts, nextShopper);
  });
});

test('the next shopper sees their own profile and nothing else', async () => {
  await useTheApp();
  const texts = traces();
  await actionsOf('auth').logOut();
  await settled();
  await signIn(MEHMET);

  expect(found(texts)).toEqual([]);
  expect(state().profile.profile.firstName).toBe('Mehmet');
});

test('the profile that a sign-in asked for is dropped when it comes after the sign-out', async () => {
  await actionsOf('auth').logOut();
  await settled();
  // The hold must be in place before the sign-in, because it is the sign-in that asks for the
  // profile. The 1 passed to `signIn` stands for this one open request.
  const release = app.shop.hold({ path: '/users/profile/' });
  await signIn(AYSE, 1);
  await actionsOf('auth').logOut();
  release();
  await settled();

  expect(found(['Ayşe'])).toEqual([]);
});

test('what was to be said after a change is not said to the next shopper', async () => {
  await actionsOf('address').fetchAddress();
  const { pk = 0, line = '' } = state().address.address[1] ?? {};
  // The snackbar carries the address line, which makes the message recognisable in the state. Its
  // text was handed over before the sign-out, but the message is due only after the held answer
  // arrives.
  const release = await app.holding('/address/detailed/', () =>
    actionsOf('address').selectAddress(pk, { snackbar: { text: line } }),
  );
  await actionsOf('auth').logOut();
  await release();

  expect(found([line])).toEqual([]);
});

test('a guest who signs in loses nothing', async () => {
  await actionsOf('auth').logOut();
  await settled();
  await fillBasket();
  // Clears the record of actions, so that `app.heard` below covers the sign-in alone and not the
  // sign-out before it.
  await app.forget();
  await signIn(MEHMET);

  expect(app.heard).not.toContain('SHOPPER_CHANGED');
  // The guest's basket note is still there: going from nobody to a shopper does not count as a
  // change of shopper.
  expect(found([GIFT_NOTE])).toEqual([GIFT_NOTE]);
});
