/*
 * Takes a basket of two scarce cushions through checkout as a guest, as a signed-in shopper, by
 * way of a bank and with a payment provider. Steps are forms answered by a redirect, so `sendStep`
 * returns just the address, and CHECKOUT can mean the next step as well as a refusal. Tests tell
 * the two apart by reading the page afterwards or by counting orders, of which the shopper has 24
 * at the start.
 */
import { openShop, type ShopResponse, shopClient } from '@/tests/support/shopClient';
import { MEHMET } from '@/tests/support/shoppers';
import { addToBasket, applyVoucher, BASKET, basketOf, GOODS, refusedFields, signIn } from '@/tests/support/shopVisits';

const opened = openShop();
beforeEach(() => addToBasket(opened.client, GOODS.scarceCushion, 2));

const CHECKOUT = '/orders/checkout/?platform=app';
const COMPLETED = /^\/orders\/completed\/\w{32}\/$/;

/**
 * A missing header becomes the text 'undefined', which matches no expected address.
 */
const locationOf = async (answer: Promise<ShopResponse>) => String((await answer).headers.location);
const sendStep = (step: string, form: Record<string, string | number | boolean>) =>
  locationOf(opened.client.page(`/orders/checkout/${step}/?platform=app`, form));
const pageText = async () => (await opened.client.page(CHECKOUT)).text;
const orderCount = async () => (await opened.client.get('/users/orders/')).body.count;

/** Walks to the payment step and gives its form, filled in. */
const paymentForm = async (ending: string) => {
  // Address and delivery have to be sent first, because the payment form is read from the page
  // that follows them.
  await signIn(opened.client);
  await sendStep('address', { address: 61 });
  await sendStep('delivery', { carrier: 'ornek-kargo' });
  // The form sends back the bill the shopper was shown. A value that does not fit the basket ends
  // in 'Sepetiniz değişti'.
  const shown_bill = /name="shown_bill" value="(.+?)"/.exec(await pageText())?.[1] ?? '';
  // The last digits decide how the payment goes: 0001 is paid at once, 0003 leads to the bank's
  // page first.
  const card = { card_holder: 'A Demir', card_number: `4000 0000 0000 ${ending}`, expiry: '12/99', security_code: '123' };
  return { shown_bill, payment: 'credit_card', ...card, instalments: 3, agreement: true };
};

describe('a guest', () => {
  const guest = { user_email: 'su@example.com', phone: '05001112233', confirm: true };
  const enter = (change: object = {}) => opened.client.post(`${CHECKOUT}&page=IndexPage`, { form: { ...guest, ...change } });

  // A problem with the e-mail address is answered with 200 and an entry in errors, one with phone
  // or consent by refusing those fields. The expected value is therefore a status or a list of
  // names.
  test.each([
    [{ user_email: 'su' }, 200],
    [{ user_email: 'yasakli@example.com' }, 200],
    [{ phone: '123', confirm: false }, ['confirm', 'phone']],
  ])('with %j stays at the first step', async (change, expected) => {
    const answer = await enter(change);
    expect(refusedFields(answer)).toEqual(expected);
    if (answer.status === 200) expect(Object.keys(answer.body.errors)).toEqual(['user_email']);
    expect(await pageText()).toContain('/checkout/guest/');
  });

  test('stays accepted when the checkout starts over, and skips no step', async () => {
    expect((await enter()).body.errors).toEqual({});
    // Starting over does not bring the guest form back, and the payment sent too early leads to
    // the address step.
    await opened.client.get('/orders/checkout/?page=IndexPage');
    expect(await sendStep('payment', { payment: 'pay_on_delivery', agreement: true })).toBe(CHECKOUT);
    expect(await pageText()).toContain('/checkout/address/');
  });

  test('with an empty basket is led to the basket', async () => {
    await opened.client.send('DELETE', BASKET);
    expect(await locationOf(opened.client.page(CHECKOUT))).toBe(BASKET);
  });
});

test('a paid order empties the basket, takes stock and voucher, and is shown to its owner only', async () => {
  const { client, shop } = opened;
  await applyVoucher(client, 'HOSGELDIN');
  const form = await paymentForm('0001');
  const completed = await sendStep('payment', form);
  expect(completed).toMatch(COMPLETED);
  // Sending the same form twice leads to the same order, so the count below rises by one, from 24
  // to 25.
  expect(await sendStep('payment', form)).toBe(completed);
  // 499.72 is 49.98 less than the 549.70 this basket costs without a voucher in the fast checkout:
  // a tenth of the 499.80 for goods, with the 49.90 for shipping left whole. Two pieces of one
  // product become two items.
  expect((await client.get(`${completed}?format=json`)).body.order).toMatchObject({
    amount: '499.72',
    shipping_amount: '49.90',
    installment_count: 3,
    shipping_address: { title: 'İş' },
    orderitem_set: [{ quantity: 1 }, { quantity: 1 }],
  });
  expect(await orderCount()).toBe(25);
  // After the sale one piece is left, so a pair is refused and a single piece accepted.
  expect((await addToBasket(client, GOODS.scarceCushion, 2)).status).toBe(400);
  expect((await addToBasket(client, GOODS.scarceCushion)).body.basket.total_quantity).toBe(1);
  expect((await applyVoucher(client, 'HOSGELDIN')).status).toBe(400);
  expect(JSON.stringify(shop.requests())).not.toContain(form.card_number);

  const other = shopClient(shop.url);
  expect((await other.get(completed)).status).toBe(404);
  await signIn(other, MEHMET);
  expect((await other.get(completed)).status).toBe(404);
  // The order belongs to the shopper, not to the session: the owner sees it from a client that did
  // not place it.
  await signIn(other);
  expect((await other.get(completed)).status).toBe(200);
});

test.each([
  [{ expiry: '01/20' }, 'süresi dolmuş'],
  [{ card_number: '0001' }, 'Geçerli bir kart'],
  [{ agreement: false }, 'onay vermelisiniz'],
  [{ shown_bill: '100-6120x2' }, 'Sepetiniz değişti'],
])('a payment with %j orders nothing', async (change, words) => {
  // The change is spread last, so it replaces one value in a form that would otherwise be paid.
  expect(await sendStep('payment', { ...(await paymentForm('0001')), ...change })).toBe(CHECKOUT);
  expect(await pageText()).toContain(words);
  expect(await orderCount()).toBe(24);
});

describe('the way back from the bank', () => {
  let bank = '';
  beforeEach(async () => {
    bank = await sendStep('payment', await paymentForm('0003'));
  });
  const confirm = (agreed = true) => locationOf(opened.client.page(bank, { agreed }));
  const goBack = (path: string) => locationOf(opened.client.page(path));

  test('gives one order, however often it is taken', async () => {
    const back = await confirm();
    expect(await orderCount()).toBe(24);
    // A stranger with the return address gets no order and does not use it up: the shopper can
    // still take it on the next line.
    expect(await locationOf(shopClient(opened.shop.url).page(back))).toBe(CHECKOUT);
    const completed = await goBack(back);
    expect(completed).toMatch(COMPLETED);
    // With goods in the basket again, a return address that counted twice would place a second
    // order.
    await addToBasket(opened.client, GOODS.cushion);
    expect(await goBack(back)).toBe(completed);
    expect(await orderCount()).toBe(25);
  });

  // The steps are functions because the table is built before a test runs, when bank is still
  // empty. In the first case the bank is asked twice, and its later yes does not undo the no.
  test.each([
    ['the bank has declined', () => confirm(false)],
    ['the basket has changed', () => addToBasket(opened.client, GOODS.cushion)],
    ['the checkout has started over', () => opened.client.get('/orders/checkout/?page=IndexPage')],
  ])('gives none when %s', async (_, before) => {
    await before();
    expect(await goBack(await confirm())).toBe(CHECKOUT);
    expect(await pageText()).toContain('role="alert"');
    expect(await orderCount()).toBe(24);
  });

  test("gives none without the bank's word", async () => {
    // bank ends in a slash, so the identifier is the last part but one. The bank's page itself is
    // not visited.
    expect(await goBack(`/orders/payment-return/?result=${bank.split('/').at(-2)}`)).toBe(CHECKOUT);
  });
});

describe('fast checkout', () => {
  const start = () => opened.client.post('/orders/checkout/?page=CheckoutProviderIndexPage');
  const choose = (checkout_provider: number) =>
    opened.client.post('/orders/checkout/?page=CheckoutProviderSelectionPage', { form: { checkout_provider } });
  // start has to come first, because the provider's key is taken from its answer.
  const providerPage = async () => {
    const [provider] = (await start()).body.context_list[0].page_context.checkout_providers;
    return (await choose(provider.pk)).body.context_list[0].page_context.redirect_url;
  };

  test("places a guest's order", async () => {
    const completed = await locationOf(opened.client.page(await providerPage(), { agreed: true }));
    expect(completed).toMatch(/^\/orders\/checkout-provider-completed\/\w+\/$/);
    expect((await opened.client.get(completed)).body.order).toMatchObject({ amount: '549.70', bank: null });
    expect((await shopClient(opened.shop.url).get(completed)).status).toBe(404);
    expect((await start()).body.non_field_errors).toEqual(['Sepetiniz boş.']);
  });

  test('refuses a payment after it was given up', async () => {
    const path = await providerPage();
    expect((await choose(5)).status).toBe(400);
    // Cancelling ends the payment but not the basket: the page opened before can no longer pay,
    // and both pieces stay.
    await opened.client.get('/orders/checkout-provider-cancel/');
    expect((await opened.client.page(path, { agreed: true })).text).toContain('iptal edilmiş');
    expect((await choose(4)).status).toBe(400);
    expect((await basketOf(opened.client)).total_quantity).toBe(2);
  });
});
