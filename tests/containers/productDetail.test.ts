import { listOf } from '@/framework/containers/productList/routeState';
import { closeSnackBarImmediately } from '@/framework/core/actions/snackBar';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { PAGES, pageByKey } from '@/shop/catalogue/catalogue';
import { openApp, until } from '@/tests/support/app';
import { article, emptyFields } from '@/tests/support/data';
import { MEHMET } from '@/tests/support/shoppers';

const app = openApp();
const FAVOURITES = '/wishlists/favourite-products/';
const dress = pageByKey('meadow-dress-pine');
const knitDress = pageByKey('knit-dress-oat');
const snackbar = { text: 'Eklendi' };

const actions = () => actionsOf('productDetail');
const slice = () => app.getState().productDetail;
const shown = () => {
  const { product } = slice();
  if (!product.url) throw new Error('No product is shown');
  return product;
};
const open = async ({ url }: { url: string }) => {
  await actions().getInitialProduct(url, 'page');
  actions().resetValidation();
  await app.forget();
};

beforeEach(() => app.visit());

describe('the record', () => {
  const map = (body: object) => ServiceContainer.get('dataContainers').productDetail.model.productMapper(body);
  const option = (value: string, is_selectable: unknown, retail_price = '10.00') => ({
    value,
    is_selectable,
    product: { price: '10.00', retail_price },
  });

  test('a product arrives with all that the shop says about it', async () => {
    expect(await actions().getInitialProduct(dress.url, 'page')).toBe(true);
    expect(app.heard).toEqual(['CLEAR_PRODUCT_DETAIL', 'FETCH_PRODUCT_DETAIL_PENDING', 'FETCH_PRODUCT_DETAIL_FULFILLED']);
    expect(await app.raised()).toMatchObject([{ event: 'productImpression', data: { product: { pk: dress.pk } } }]);
    expect(slice()).toMatchObject({ pending: false, screenKey: 'page' });

    await actions().setVariant('beden', 'm');
    const { attributes, ...product } = shown();
    expect(emptyFields(product)).toEqual(['variants.selectedVariantLabel', 'variants.variantTypeLabel']);
    expect(attributes).toMatchObject({ extraDescription: expect.any(String), productCare: expect.any(String), size: 'M' });
    expect(product).toMatchObject({ stock: 10, hasDiscountOnPrice: true, variants: [{ type: 'color' }, { type: 'size' }] });
    expect([shown().getPrice(), shown().getRetailPrice()]).toEqual(['899,90', '1.299,90']);
  });

  test('a product sold in stores only is not taken for sold out', async () => {
    await open(PAGES.find(({ storesOnly }) => storesOnly) ?? dress);
    expect(shown().inStock).toBeNull();
  });

  test('unknown groups and values that cannot be chosen are left out; only a reduced value has a retail price', () => {
    const options = [option('s', true), option('m', true, '12.00'), option('l', false), option('xl', 'true')];
    const { variants } = map({
      variants: [
        { attribute_key: 'kumas', options },
        { attribute_key: 'boyut', options },
      ],
    });

    expect(variants).toMatchObject([
      {
        key: 'boyut',
        type: 'size',
        options: [
          { value: 's', retailPrice: undefined },
          { value: 'm', retailPrice: '12.00' },
        ],
      },
    ]);
  });

  test.each([
    [3, true],
    ['3', true],
    ['0', false],
    [undefined, false],
  ])('product type %j is a set: %s', (product_type, isCombine) => {
    expect(map({ product: { product_type } }).isCombine).toBe(isCombine);
  });
});

describe('choosing', () => {
  test('choices are sent encoded, each in the place of its first time, until another product is opened', async () => {
    await open({ url: `${dress.url}?from=mail` });
    await actions().setVariant('beden', 's');
    await actions().setVariant('renk', 'açık & koyu');
    await actions().setVariant('beden', 'm');
    await actions().getInitialProduct(knitDress.url);

    expect(app.asked().slice(2)).toEqual([
      `GET ${dress.url}?from=mail&format=json&beden=m&renk=a%C3%A7%C4%B1k%20%26%20koyu`,
      `GET ${knitDress.url}?format=json`,
    ]);
  });

  test('a missing size is named and flagged; chosen in the quick sheet, it passes the check for whoever asked', async () => {
    await open(dress);
    actions().setVariantValidationType('zuventa');
    actions().variantValidation();
    expect(slice().variantValidation).toMatchObject([{ key: 'beden' }]);
    expect(shown().variants.map(({ validation }) => validation)).toEqual([false, true]);
    expect(shown().getPrice()).toBe('899,90');

    await actions().setVariant('beden', 'm', 'modal');
    expect(slice()).toMatchObject({ variantValidation: [], variantValidationType: 'zuventa' });

    actions().resetValidation();
    await actions().setVariant('beden', 's', 'productDetail');
    expect(slice()).toMatchObject({ variantValidation: false, variantValidationType: '' });
  });

  test('of two quick choices the later one is shown and checked, once', async () => {
    await open(dress);
    actions().variantValidation();
    await app.forget();
    const deliver = await app.holding(dress.url, () => actions().setVariant('beden', 's', 'modal'));
    await actions().setVariant('beden', 'm', 'modal');
    await deliver();

    expect(shown().pk).toBe(article(dress.key, 'M').pk);
    expect(app.heard.filter((type) => type === 'VARIANT_VALIDATION_REJECTED')).toHaveLength(1);
  });

  test('a page that the shopper comes back to before the next has loaded gets its own product again', async () => {
    await open(dress);
    const deliver = await app.holding(knitDress.url, () => actions().getInitialProduct(knitDress.url, 'upper'));
    expect(slice().screenKey).toBe('');

    await open(dress);
    await deliver();
    expect(slice()).toMatchObject({ screenKey: 'page', product: { pk: dress.pk } });
  });

  test('a failed choice leaves the product with its screen, and a failed first load with none', async () => {
    await open(dress);
    app.shop.fail({ path: dress.url, times: 2 });

    expect(await actions().setVariant('beden', 'm', 'modal')).toBe(false);
    expect(slice()).toMatchObject({ pending: false, screenKey: 'page', variantValidation: false });
    dispatch(closeSnackBarImmediately(true));

    await open(dress);
    expect(slice()).toMatchObject({ pending: false, initialSuccessAt: 0, screenKey: '' });
  });

  test('a response without a product is a failed load', async () => {
    app.shop.respond({ path: '/odd/', body: { variants: [] } });
    expect(await actions().getInitialProduct('/odd/')).toBe(false);
  });

  test('of two groups with the same key, each keeps its own options when both lack a choice', async () => {
    const groupOf = (label: string) => ({ attribute_key: 'beden', options: [{ label, value: label, is_selectable: true }] });
    app.shop.respond({ path: '/odd/', body: { product: { pk: 1 }, variants: [groupOf('M'), groupOf('XL')] } });
    await actions().getInitialProduct('/odd/');
    actions().variantValidation();

    expect(slice().product.variants).toMatchObject([
      { validation: true, options: [{ label: 'M' }] },
      { validation: true, options: [{ label: 'XL' }] },
    ]);
  });
});

describe('the heart', () => {
  const add = () => actions().addToFavourite(shown().pk, shown(), { snackbar });
  const remove = () => actions().removeFromFavourite(slice().favourite?.pk ?? 0, shown());

  beforeEach(async () => {
    await app.visit(MEHMET);
    await open(dress);
  });

  test('a product becomes a favourite, is known as one later, and is removed by the favourite’s own key', async () => {
    await add();
    const { favourite } = slice();
    expect(favourite).toEqual({ pk: expect.any(Number), product: { pk: dress.pk, extraData: {} } });
    expect(app.getState().snackBar.data).toEqual(snackbar);

    actions().clearFavouriteStatus();
    await actions().fetchFavouriteStatus(dress.pk);
    expect(slice().favourite?.pk).toBe(favourite?.pk);

    await remove();
    expect(slice()).toMatchObject({ favourite: undefined, favouritePending: false });
    expect(await app.events()).toEqual(['addToFav', 'addToFavOnPd', 'removeFavourite', 'removeFromFavOnPd']);
    expect(app.asked()).toEqual([
      `POST ${FAVOURITES}`,
      `GET ${FAVOURITES}`,
      `GET ${FAVOURITES}?limit=1&product_id=${dress.pk}&`,
      `DELETE ${FAVOURITES}${favourite?.pk}/`,
      `GET ${FAVOURITES}`,
    ]);
    const referer = `${app.shop.url}${FAVOURITES}`;
    expect(app.shop.requests().map(({ headers }) => headers.referer)).toEqual([
      referer,
      undefined,
      undefined,
      referer,
      undefined,
    ]);
  });

  test.each([
    ['add', add, 'POST', { non_field_errors: ['Olmadı'] }, ['Olmadı']],
    ['removal', remove, 'DELETE', { detail: 'Olmadı' }, 'Olmadı'],
  ])(
    'after a refused %s the shopper is told why and sees what the shop holds',
    async (_, change, method, body, nonFieldErrors) => {
      await add();
      app.shop.fail({ method, path: FAVOURITES, status: 400, body });
      expect(await change()).toBe(false);
      await until(() => !slice().favouritePending);

      expect(slice()).toMatchObject({
        errorModalFavourite: true,
        favouriteError: { apiError: { nonFieldErrors } },
        favourite: { product: { pk: dress.pk } },
      });
    },
  );

  test('a late answer leaves the heart of the next product alone', async () => {
    const deliver = await app.holding(FAVOURITES, add);
    await open(knitDress);
    await deliver();

    expect(slice()).toMatchObject({ favourite: undefined, favouritePending: false });
  });

  test('the next shopper gets neither the heart nor a late answer about it', async () => {
    await add();
    const deliver = await app.holding(FAVOURITES, () => actions().fetchFavouriteStatus(dress.pk));
    actionsOf('auth').clearAuthState();
    await deliver();

    expect(slice()).toMatchObject({ favourite: undefined, favouritePending: false, product: { pk: dress.pk } });
  });

  test('the list underneath follows the heart', async () => {
    const mark = () => listOf(app.getState().productList, 'ProductList').products.find(({ pk }) => pk === dress.pk)?.favourite;
    actionsOf('productList').setActiveRoute('ProductList');
    await actionsOf('productList').getInitialProducts({ url: '/list/', filters: [{ search_text: dress.name.tr }] }, 'list');

    await add();
    expect(mark()).toEqual(slice().favourite);
    await remove();
    expect(mark()).toBeFalsy();
  });
});

test('a missing name, and a variant group without options or a title, cost only themselves', async () => {
  const variants = [{ attribute_key: 'renk' }, { attribute_key: 'beden', options: [null, { label: 'M', is_selectable: true }] }];
  app.shop.respond({ path: '/odd/', body: { product: { pk: 1 }, variants } });
  await actionsOf('productDetail').getInitialProduct('/odd/');
  expect(slice().product.name).toBe('');
  expect(app.getState().productDetail.product.variants).toMatchObject([
    { title: '', options: [] },
    { options: [{ label: 'M' }] },
  ]);
});
