import { texts } from '@/framework/core/locale/language';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';
import { article } from '@/tests/support/data';

const app = openApp();
const CHECKOUT = '/orders/checkout/';
const guest = { user_email: 'ali+alisveris@example.com', confirm: true, phone: '05321234567' };

const actions = () => actionsOf('checkout');
const slice = () => app.getState().checkout;

beforeEach(async () => {
  await app.visit();
  await actionsOf('basket').addToCart(article('meadow-dress-pine', 'M'), 1, {});
  actions().initialState();
  await app.forget();
});

test('guests may buy only while the checkout’s first page says so', async () => {
  await actions().fetchCheckout();
  expect(app.shop.requests()).toMatchObject([{ query: 'platform=app', headers: { 'x-requested-with': 'XMLHttpRequest' } }]);
  expect(slice()).toMatchObject({ pending: true, indexPage: { canGuestPurchase: true } });

  app.shop.respond({ path: CHECKOUT, body: { context_list: [{ page_name: 'AddressSelectionPage' }] } });
  await actions().fetchCheckout();
  expect(slice().indexPage).toEqual({});
});

test('the way back to the first step tells only its caller how it went', async () => {
  app.shop.fail({ path: CHECKOUT });

  expect([await actions().getIndexPage(), await actions().getIndexPage()]).toEqual([false, true]);
  expect(app.asked()[1]).toBe(`GET ${CHECKOUT}?page=IndexPage`);
  expect(app.heard).toEqual([]);
});

describe('a guest', () => {
  test('is let in when the shop has nothing against the form', async () => {
    await actions().guestLogin(guest);

    expect(app.shop.requests()).toMatchObject([{ query: 'page=IndexPage&platform=app', body: { ...guest, confirm: 'true' } }]);
    expect(slice().guestLogin.isLogin).toBe(true);
  });

  test('who was let in before is no longer in once the shop refuses', async () => {
    await actions().guestLogin(guest);
    app.shop.fail({ path: CHECKOUT, status: 400, body: { phone: ['Numara'] } });
    await actions().guestLogin(guest);
    expect(slice().guestLogin.isLogin).toBe(false);
  });

  test('whose form fails its own check sends nothing', async () => {
    const validation = { email: [texts().validation.EMPTY_MESSAGE] };
    await actions().guestLogin(guest, validation);

    expect([slice().error, app.asked()]).toEqual([{ validation }, []]);
  });

  test.each([
    [{ user_email: 'yasakli@example.com' }, 'userEmail'],
    [{ phone: '123' }, 'phone'],
    [{ confirm: false }, 'confirm'],
  ])('with %j is kept out and told under "%s"', async (change, field) => {
    await actions().guestLogin({ ...guest, ...change });

    expect(slice()).toMatchObject({ guestLogin: { isLogin: false }, error: { apiError: { [field]: [expect.any(String)] } } });
  });

  test.each([
    [{ non_field_errors: ['Kapalı'] }, false],
    [{ captcha: ['Eksik'] }, false],
    [{ user_email: [], phone: null }, true],
  ])('answered with the errors %j is let in: %s', async (errors, isLogin) => {
    app.shop.respond({ path: CHECKOUT, body: { errors } });
    await actions().guestLogin(guest);

    expect(slice().guestLogin.isLogin).toBe(isLogin);
  });
});

describe('fast checkout', () => {
  const choose = async () => {
    await actions().providerIndexPage();
    return actions().providerSelectionPage(slice().providers.list[0] ?? { pk: 0 });
  };

  test('leads to the provider’s payment page', async () => {
    expect(await choose()).toBe(true);
    expect(slice().providers).toMatchObject({
      list: [{ name: 'Zuventa', slug: 'zuventa' }],
      redirect_url: expect.stringMatching(/^http/),
    });

    actions().providerReset();
    expect(slice().providers).toEqual({ pending: false, list: [], redirect_url: '', error: {} });
  });

  test('offers no earlier payment page after a failed choice', async () => {
    await choose();

    expect(await actions().providerSelectionPage({ pk: 999 })).toBe(false);
    expect(slice().providers).toMatchObject({ redirect_url: '', error: { non_field_errors: [expect.any(String)] } });
  });

  test('is cancelled when left, but not once it is paid', async () => {
    await actions().cancelProvider();
    actionsOf('webCheckout').complete();
    await actions().cancelProvider();

    expect(app.asked()).toEqual(['GET /orders/checkout-provider-cancel/']);
  });
});
