/*
 * Checks what the shop charges for a basket and when it turns down goods, quantities and vouchers.
 * Tests fill the basket through the client, as a guest or signed in, and then compare totals, line
 * discounts and messages. Amounts are compared as text with two decimals, so '849.60' must match
 * to the last digit.
 */
import { openShop } from '@/tests/support/shopClient';
import { MEHMET } from '@/tests/support/shoppers';
import { addToBasket, applyVoucher, BASKET, basketOf, GOODS, refusedFields, signIn } from '@/tests/support/shopVisits';

const opened = openShop();

type Goods = Partial<Record<keyof typeof GOODS, number>>;

const fill = async (goods: Goods) => {
  // One product at a time, since the expected line discounts follow the order in which the goods
  // went in.
  for (const [name, quantity] of Object.entries(goods)) await addToBasket(opened.client, GOODS[name as keyof Goods], quantity);
};

// Four cushions at 249.90 make 999.60, and YAZ150 takes off 150.00, which leaves 849.60. With a
// bath towel in the basket, one of the two tea towels at 199.90 is free. ' hosgeldin ' shows that
// spaces and small letters in a code don't matter.
test.each<[Goods, string, string, (string | null)[], number]>([
  [{}, '', '0.00', [], 0],
  [{ cushion: 1 }, '', '249.90', [null], 3],
  [{ dress: 1, tote: 1 }, '', '1269.83', ['276.35', '53.62'], 1],
  [{ dress: 2 }, '', '1869.84', ['529.96'], 0],
  [{ teaTowels: 2 }, '', '399.80', [null], 4],
  [{ bathTowels: 1, teaTowels: 2 }, '', '799.80', [null, '199.90'], 3],
  [{ cushion: 4 }, 'YAZ150', '849.60', ['150.00'], 3],
  [{ cushion: 1, tote: 1 }, ' hosgeldin ', '548.83', ['24.99', '75.98'], 2],
])('%j with voucher "%s" costs %s', async (goods, code, total, lineDiscounts, messages) => {
  await fill(goods);
  if (code) await applyVoucher(opened.client, code);
  const basket = await basketOf(opened.client);
  expect(basket.total_amount).toBe(total);
  // Also fixes the number of lines; `null` stands for a line without a discount.
  expect(basket.basketitem_set).toMatchObject(lineDiscounts.map((discount_amount) => ({ discount_amount })));
  // The subtraction is done in floating point, so an exact comparison could fail on a tiny
  // rounding error.
  expect(basket.total_product_amount - basket.total_discount_amount).toBeCloseTo(Number(total));
  expect(basket.upsell_details).toHaveLength(messages);
});

test('the first message tells what is missing for free delivery', async () => {
  await fill({ cushion: 1 });
  const { body } = await opened.client.get(BASKET, { headers: { 'accept-language': 'en' } });
  // Delivery is free from 1,500 TL: one cushion costs 249.90, and 1,250.10 is missing.
  expect(body.basket.upsell_details[0].message).toBe('Add 1,250.10 TL more for free delivery!');
});

test.each([
  [GOODS.soldOut, 1, 'tükendi'],
  [GOODS.storesOnly, 1, 'mağazalarımızda'],
  [GOODS.set, 1, 'Kombin'],
  [GOODS.dressPage, 1, 'beden'],
  [GOODS.scarceCushion, 2, 'en fazla 3'],
  [GOODS.cushion, 0, 'adet'],
  [GOODS.cushion, 1.5, 'adet'],
  [1, 1, 'bulunamadı'],
])('product %i × %d is refused: %s', async (product, quantity, words) => {
  // Two scarce cushions are already in the basket, so two more would make four where three are
  // allowed. For the other rows they show that a refusal leaves the basket as it was.
  await fill({ scarceCushion: 2 });
  expect((await addToBasket(opened.client, product, quantity)).body).toEqual({
    non_field_errors: [expect.stringContaining(words)],
  });
  expect((await basketOf(opened.client)).total_quantity).toBe(2);
});

test('a line changes its quantity and gift note, and leaves at 0', async () => {
  const { client } = opened;
  const put = (json: object) => client.send('PUT', BASKET, { json: { product: GOODS.dress, ...json } });
  const note = (json: object) => client.send('PATCH', '/baskets/basket_items/', { json });
  // PUT changes a line that exists and doesn't create one, so it fails before the dress has been
  // added.
  expect((await put({ quantity: 1 })).status).toBe(400);
  await fill({ dress: 1 });

  // The quantity is set and not added: one dress becomes three, not four.
  const [line] = (await put({ quantity: 3, attributes: { gift_note: 'İyi ki!' } })).body.basket.basketitem_set;
  expect(line).toMatchObject({
    quantity: 3,
    attributes: { gift_note: 'İyi ki!' },
    product: { attributes: { beden: 'M', boyut: null } },
  });
  expect((await put({ quantity: 99 })).status).toBe(400);
  expect((await note({ id: line.id + 1, attributes: {} })).status).toBe(404);
  // Sending empty attributes wipes the gift note.
  await note({ id: line.id, attributes: {} });
  expect((await basketOf(client)).basketitem_set[0].attributes).toEqual({});
  // Zero removes the line here, whereas adding a product with quantity 0 is refused.
  expect((await put({ quantity: 0 })).body.basket.basketitem_set).toEqual([]);
});

test.each([
  ['YOK', 'geçerli değil'],
  ['BAHAR', 'süresi dolmuş'],
  ['KIS', 'henüz'],
  ['YAZ150', '750,00 TL'],
  ['ILK100', 'kullanılmış'],
])('voucher %s is refused and the one before stays', async (code, words) => {
  await signIn(opened.client);
  // One cushion at 249.90 is far below the 750 TL that YAZ150 asks for.
  await fill({ cushion: 1 });
  await applyVoucher(opened.client, 'HOSGELDIN');
  expect((await applyVoucher(opened.client, code)).body).toEqual({ non_field_errors: [expect.stringContaining(words)] });
  expect((await basketOf(opened.client)).voucher_code).toBe('HOSGELDIN');
});

// Each way ends the voucher differently: by removing it, by dropping to three cushions, or by
// emptying the basket. Three cushions come to 749.70, just 0.30 short of the 750 TL.
test.each([
  ['PATCH', { form: { remove_voucher_code: 'YAZ150' } }],
  ['PUT', { json: { product: GOODS.cushion, quantity: 3 } }],
  ['DELETE', {}],
])('the voucher leaves for good by %s %j', async (method, sending) => {
  await fill({ cushion: 4 });
  await applyVoucher(opened.client, 'YAZ150');
  expect((await opened.client.send(method, BASKET, sending)).body.basket.voucher_code).toBeNull();
  // Four more cushions lift the basket well over 750 TL again, and the voucher must still not come
  // back by itself.
  expect((await addToBasket(opened.client, GOODS.cushion, 4)).body.basket.voucher_code).toBeNull();
});

// The first list keeps its coupons under `discounts`, the others under `results`, so the name of
// the field is part of each row.
test.each([
  ['basket-offers', 'discounts', 3, '325.00'],
  ['future-basket-offers', 'results', 1, '200.00'],
  ['expired-basket-offers', 'results', 2, '225.00'],
  ['discount-items', 'results', 2, '150.00'],
])("the coupons of %s are the full account's alone", async (list, field, count, total) => {
  await signIn(opened.client);
  const { body } = await opened.client.get(`/account/${list}/`);
  expect([body[field].length, body.total_discount]).toEqual([count, total]);
  await signIn(opened.client, MEHMET);
  expect((await opened.client.get(`/account/${list}/`)).body).toMatchObject({ [field]: [], total_discount: '0.00' });
});

test('a personal coupon works for its holder only', async () => {
  await fill({ cushion: 3 });
  expect(refusedFields(await applyVoucher(opened.client, 'CARVELLE100'))).toEqual(['non_field_errors']);
  await signIn(opened.client);
  // The basket filled as a guest is still there after signing in: three cushions at 249.90 make
  // 749.70, less 100.00.
  expect((await applyVoucher(opened.client, 'CARVELLE100')).body.basket.total_amount).toBe('649.70');
});
