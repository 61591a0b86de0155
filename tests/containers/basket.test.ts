import type { Basket } from '@/framework/containers/basket/records';
import { closeSnackBarImmediately } from '@/framework/core/actions/snackBar';
import { type Json, request } from '@/framework/core/http/request';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { openApp, until } from '@/tests/support/app';
import { article, emptyFields } from '@/tests/support/data';
import { AYSE, MEHMET } from '@/tests/support/shoppers';

const app = openApp();
const BASKET = '/baskets/basket/';
const FAVOURITES = '/wishlists/favourite-products/';
const dress = article('meadow-dress-pine', 'M');
const knitDress = article('knit-dress-oat', 'M');
const snackbar = { text: 'Eklendi' };

const actions = () => actionsOf('basket');
const slice = () => app.getState().basket;
const firstLine = () => {
  const [line] = slice().basket.products ?? [];
  if (!line) throw new Error('The basket is empty');
  return line;
};
const put = async (product: { pk: number }, quantity = 1) => {
  await actions().addToCart(product, quantity, {});
  await app.forget();
};

beforeEach(() => {
  // The snack bar of an earlier test may still wait for its turn, or for its end.
  dispatch(closeSnackBarImmediately(true));
  return app.visit();
});

test('the basket arrives with all that the shop says about it', async () => {
  await put(dress, 2);
  await actions().setGiftNote(firstLine().basketItem.id, 'İyi ki doğdun');
  await actions().setDiscount('YAZ150');
  await app.forget();
  expect(await actions().fetchBasket()).toBe(true);

  expect(app.heard).toEqual(['FETCH_BASKET_PENDING', 'FETCH_BASKET_FULFILLED']);
  expect(await app.raised()).toMatchObject([{ event: 'basketImpression', data: { total_quantity: 2 } }]);
  expect(slice()).toMatchObject({ pending: false, initialSuccess: true, basket: { quantity: 1, voucherCode: 'YAZ150' } });
  expect(emptyFields(slice().basket)).toEqual(['products.specialGiftNote']);
  expect(firstLine()).toMatchObject({
    totalRetailPrice: '2599.80',
    hasDiscountOnPrice: true,
    variants: [{ staticTextKey: 'COLOR' }, { staticTextKey: 'SIZE', label: 'M' }],
    basketItem: { discountAmount: expect.any(String) },
  });
  expect([firstLine().getPrice(), firstLine().getTotalAmount()]).toEqual(['899,90', '1.799,80']);
});

test('a fetch that nobody asked for shows no spinner, and ends none', async () => {
  const deliver = await app.holding(BASKET, () => actions().fetchBasket());
  await actions().refreshBasket();
  expect([app.heard, slice().pending]).toEqual([['FETCH_BASKET_PENDING', 'BASKET_RECONCILED'], true]);
  await deliver();
  expect(slice().pending).toBe(false);
});

test('an add that gets no response hides the basket for a moment only', async () => {
  await actions().fetchBasket();
  const answer = await app.holding(BASKET, () => actions().addToCart(dress, 1));
  expect(await actions().fetchBasket()).toBe(true);
  await answer();
  expect(slice().basket.totalQuantity).toBe(1);
});

test('only the first three campaign messages are kept', () => {
  const upsell_details = [...'abcde'].map((message) => ({ message }));
  const { upsell, products } = ServiceContainer.get('dataContainers').basket.model.basketMapper({ upsell_details });

  expect(upsell).toEqual(upsell_details.slice(0, 3));
  expect(products).toEqual([]);
});

test('a line without a retail price has no total of it', () => {
  const line = (retail_price?: unknown) => ({ quantity: 2, product: { retail_price } });
  const basketitem_set = [line('10.5'), line(), line(null)];
  const { products } = ServiceContainer.get('dataContainers').basket.model.basketMapper({ basketitem_set });

  expect(products.map(({ totalRetailPrice }) => totalRetailPrice)).toEqual(['21.00', undefined, undefined]);
});

const ADDED = ['FETCH_BASKET_FULFILLED_TO_UPDATE', 'ADDED_TO_CART_FULFILLED'];
test.each([
  [undefined, ['FETCH_BASKET_PENDING', ...ADDED, 'PRODUCT_ADDED_MODAL_SHOW']],
  [{ snackbar }, ['FETCH_BASKET_PENDING', ...ADDED, 'OPEN_SNACKBAR']],
  [{ modal: false }, ['FETCH_BASKET_PENDING', ...ADDED]],
  [{ checkoutProvider: true }, ADDED],
])('a product added with the options %j is announced as they say', async (options, steps) => {
  await actions().fetchBasket();
  await app.forget();
  expect(await actions().addToCart(dress, 2, options)).toBe(true);

  expect(app.shop.requests()).toMatchObject([
    {
      method: 'POST',
      path: BASKET,
      body: { product: dress.pk, quantity: 2 },
      headers: { referer: `${app.shop.url}baskets/basket/` },
    },
  ]);
  expect(app.heard).toEqual(steps);
  expect(await app.raised()).toMatchObject([
    { event: 'cartChanges' },
    { event: 'addedToCart', data: { product: dress, quantity: 2 } },
  ]);
  expect(slice()).toMatchObject({ isUpdate: true, basket: { totalQuantity: 2 } });
});

test.each([
  [{ status: 400, body: { non_field_errors: ['Stok yok', 'En çok 1'] } }, 'Stok yok\nEn çok 1'],
  [{ status: 400, body: { non_field_errors: 'Stok yok' } }, 'Stok yok'],
  [{ status: 200, body: '<h1>Wi-Fi</h1>' }, ''],
  [{ status: 200, body: { basket: null } }, ''],
  [{ drop: true }, ''],
])('a product that fails with %j leaves the basket as it was and tells why', async (failure, nonFieldMessage) => {
  await put(dress);
  const before = slice().basket;
  app.shop.fail({ path: BASKET, ...failure });

  expect(await actions().addToCart(knitDress, 1)).toBe(false);
  expect(slice()).toMatchObject({ pending: false, errorModal: true, error: { apiError: { nonFieldMessage } } });
  expect(slice().basket).toBe(before);
  expect(await app.raised()).toEqual([]);
});

test('a gift note outlasts a change of quantity until it is removed; quantity 0 removes the line', async () => {
  await put(dress);
  await actions().setGiftNote(firstLine().basketItem.id, 'Sevgiyle');
  expect(app.asked()).toEqual(['PATCH /baskets/basket_items/', `GET ${BASKET}`]);
  expect(await app.events()).toEqual(['basketImpression']);

  await actions().setQuantity(dress.pk, 3, firstLine().basketItem);
  expect(firstLine()).toMatchObject({ quantity: 3, basketItem: { giftNote: 'Sevgiyle' } });

  await actions().removeGiftNote(firstLine().basketItem.id);
  expect(firstLine().basketItem.giftNote).toBeUndefined();

  await actions().setQuantity(dress.pk, 0, firstLine().basketItem);
  expect(slice().basket.products).toEqual([]);
});

test('a voucher is checked, refused by the shop, applied and removed', async () => {
  await put(dress, 2);
  expect(await actions().setDiscount('')).toBe(false);
  expect(slice().error).toEqual({ validation: { discount: [texts().validation.EMPTY_MESSAGE] }, apiError: {} });
  expect(app.asked()).toEqual([]);

  expect(await actions().setDiscount('YAZ150&x=1')).toBe(false);
  expect(slice().error.apiError?.nonFieldErrors).toHaveLength(1);

  await actions().setDiscount('YAZ150');
  expect([slice().basket.voucherCode, slice().error]).toEqual(['YAZ150', {}]);
  expect(await app.events()).toEqual(['couponUsed']);
  expect(app.shop.requests()[1]?.headers).toMatchObject({ referer: app.shop.url, 'x-requested-with': 'XMLHttpRequest' });

  await actions().setDiscount('YAZ150', 'YAZ150');
  expect(slice().basket.voucherCode).toBeNull();
});

test('emptying says whether the basket is really empty', async () => {
  await put(dress);
  app.shop.fail({ path: BASKET, status: 400 });
  expect(await actions().cleanBasket({ checkoutProvider: true })).toBe(false);
  expect(slice().basket.totalQuantity).toBe(1);

  expect(await actions().cleanBasket({ checkoutProvider: true })).toBe(true);
  expect(slice().basket).toEqual({});
  expect(app.heard).toEqual(['FETCH_BASKET_REJECTED', 'CLEAN_BASKET']);
});

test.each([
  ['nothing', undefined],
  ['a piece of its first line alone', dress],
  ['its last line alone, without the note', knitDress],
])('a basket that now holds %s gets its former lines, notes and voucher back', async (_, left) => {
  await put(dress, 2);
  await put(knitDress);
  await actions().setQuantity(knitDress.pk, 1, { giftNote: 'Sevgiyle' });
  await actions().setDiscount('YAZ150');
  const former = slice().basket;
  await actions().cleanBasket();
  if (left) await put(left);
  await app.forget();

  expect(await actions().restoreBasket(former, dress.pk)).toBe(true);
  const essentials = ({ products, voucherCode }: Partial<Basket>) => ({
    voucherCode,
    lines: products?.map(({ pk, quantity, basketItem }) => [pk, quantity, basketItem.giftNote]).toSorted(),
  });
  expect(essentials(slice().basket)).toEqual(essentials(former));
  expect(await app.events()).toEqual([]);
});

describe('on a bad connection', () => {
  test('changes reach the shop one at a time, in the order in which they were made, and each is announced once', async () => {
    await put(dress, 2);
    const { addToCart, cleanBasket, fetchBasket, refreshBasket, setDiscount, setQuantity } = actions();
    const deliver = await app.holding(BASKET, () => cleanBasket());
    const later = [addToCart(dress, 1), fetchBasket(), setQuantity(dress.pk, 3, {}), refreshBasket(), setDiscount('YAZ150')];
    await request({ url: '/csrf_token/' });
    expect(app.asked(BASKET)).toEqual([`DELETE ${BASKET}`]);

    expect(await deliver()).toBe(true);
    expect(await Promise.all(later)).toEqual(later.map(() => true));
    const methods = app.shop.requests({ path: BASKET }).map(({ method }) => method);
    expect(methods.filter((method) => method !== 'GET')).toEqual(['DELETE', 'POST', 'PUT', 'PATCH']);
    expect(slice()).toMatchObject({
      pending: false,
      productAddedModal: true,
      basket: { totalQuantity: 3, voucherCode: 'YAZ150' },
    });
    expect(await app.events()).toEqual(['cartChanges', 'addedToCart', 'cartChanges', 'couponUsed', 'basketImpression']);
  });

  test('an add doesn’t wait for an earlier fetch, whose late answer never takes the product out again', async () => {
    await put(dress);
    const deliver = await app.holding(BASKET, () => actions().fetchBasket());
    await actions().addToCart(knitDress, 1, {});
    const shown: unknown[] = [];
    const stop = ServiceContainer.get('store').subscribe(() => shown.push(slice().basket.products?.map(({ pk }) => pk)));

    expect(await deliver()).toBe(true);
    stop();
    for (const products of shown) expect(products).toContain(knitDress.pk);
    expect(slice()).toMatchObject({ pending: false, initialSuccess: true });
  });

  test('what a shopper had queued is neither sent nor waited for once they have left', async () => {
    await app.visit(MEHMET);
    const deliver = await app.holding(BASKET, () => actions().addToCart(dress, 1));
    const queued = actions().addToCart(dress, 2);
    actionsOf('auth').clearAuthState();

    expect(await actions().addToCart(knitDress, 3)).toBe(true);
    await deliver();
    expect(await queued).toBe(false);
    expect(app.shop.requests({ method: 'POST', path: BASKET }).map(({ body }: Json) => body.quantity)).toEqual([1, 3]);
  });

  test('nothing brings the basket of a shopper who has left back', async () => {
    await app.visit(MEHMET);
    await put(dress);
    const deliver = await app.holding(BASKET, () => actions().addToCart(knitDress, 1));
    actionsOf('auth').clearAuthState();

    expect(await deliver()).toBe(false);
    expect(slice()).toMatchObject({ pending: false, productAddedModal: false });
    expect(slice().basket).toEqual({});
  });
});

describe('favourites', () => {
  test('a line made a favourite is marked at the next question, and not for the next shopper', async () => {
    await app.visit(MEHMET);
    actions().fetchFavouriteStatus();
    expect(app.heard).toEqual([]);

    await put(dress);
    await put(knitDress);
    expect(await actions().addToFavourite(dress.pk, firstLine(), { snackbar })).toBe(true);
    expect(await app.raised()).toMatchObject([{ event: 'addToFavOnBasket', data: { currentProduct: { pk: firstLine().pk } } }]);
    expect(app.getState().favouriteList.count).toBe(1);

    actions().fetchFavouriteStatus();
    await until(() => !slice().favouritePending);
    expect(app.asked().at(-1)).toMatch(new RegExp(`^GET ${FAVOURITES}\\?limit=2&(product_id=\\d+&){2}$`));
    expect(slice().favourites).toEqual([dress.pk]);

    actionsOf('auth').clearAuthState();
    expect(slice().favourites).toEqual([]);
  });

  test('a failed favourite says so, so that the line is not removed', async () => {
    await app.visit(AYSE);
    await put(dress);
    app.shop.fail({ path: FAVOURITES });

    expect(await actions().addToFavourite(dress.pk, firstLine(), { snackbar })).toBe(false);
    expect(app.heard).not.toContain('OPEN_SNACKBAR');
    expect(slice().favouritePending).toBe(false);
  });
});

describe('after a failed write', () => {
  /** The shop has carried the write out, whatever the app is then told. */
  const addUnheard = async (failure: object) => {
    await request({ method: 'POST', url: BASKET, data: { product: dress.pk, quantity: 1 } });
    await app.forget();
    app.shop.fail({ method: 'POST', path: BASKET, ...failure });
    await actions().addToCart(dress, 1);
  };

  test.each([{ drop: true }, { status: 500 }])(
    'with %j the shop’s basket shows, the error stays, and no event is raised',
    async (failure) => {
      await addUnheard(failure);
      await until(() => slice().basket.totalQuantity === 1);
      expect(slice()).toMatchObject({ errorModal: true, error: { apiError: {} } });
      expect(await app.events()).toEqual([]);
    },
  );

  test('that the shop refused, the basket is not fetched', async () => {
    await addUnheard({ status: 400 });
    await request({ url: '/csrf_token/' });
    expect(app.asked()).toEqual([`POST ${BASKET}`, 'GET /csrf_token/']);
  });
});
