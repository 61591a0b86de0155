/*
 * Answers the basket page and the requests that change a basket. Most changes go through
 * `changing`, which finds the session's basket, lets the change alter it in place and answers with
 * it priced afresh. Changes test first and store last, so a refused request leaves the basket as
 * it was.
 */
import { productByPk } from '@/shop/catalogue/catalogue';
import type { Context } from '@/shop/http/context';
import { check, found, refusal } from '@/shop/http/errors';
import type { Fields } from '@/shop/http/fields';
import type { Handler, Routes } from '@/shop/http/router';
import { html } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import { money } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import { basketJson } from './basketJson';
import { type Basket, basketOf, EMPTY_BASKET, emptyBasket, lineOf, obstacle, setLine } from './baskets';
import { billOf, UNKNOWN_VOUCHER, voucherObstacle } from './bill';
import { billView } from './billView';
import { price } from './pricing';
import { voucherByCode } from './vouchers';

/**
 * A missing quantity means 1, but one that can't be read is refused. `least` is 1 for adding and 0
 * for setting a line.
 */
const quantityIn = (fields: Fields, least: number) => {
  const quantity = fields.has('quantity') ? fields.integer('quantity') : 1;
  if (quantity === undefined || quantity < least) throw refusal(t('Geçerli bir adet giriniz.', 'Enter a valid quantity.'));
  return quantity;
};

const giftNoteIn = (fields: Fields) => fields.record('attributes').text('gift_note');

/**
 * Tries the voucher on the present lines before keeping it, so a refused code doesn't push out the
 * voucher already there.
 */
const applyVoucher = ({ run, session }: Context, basket: Basket, code: string) => {
  const voucher = voucherByCode(code);
  if (!voucher) throw refusal(UNKNOWN_VOUCHER);
  const { tr, en } = money(voucher.minimum);
  const tooLittle = t(`Bu kupon ${tr} ve üzeri sepetlerde geçerlidir.`, `This coupon is valid for baskets from ${en}.`);
  // The first reason that applies is shown. The trial price drops a voucher whose minimum isn't
  // reached, hence the last test; an empty basket gets its own message before that.
  check({
    non_field_errors:
      voucherObstacle(run, session.userPk, voucher) ||
      (basket.lines.length === 0 && EMPTY_BASKET) ||
      (!price(basket.lines, voucher).voucher && tooLittle),
  });
  basket.voucher = voucher;
};

/** A change that is answered with the whole basket. */
const changing =
  (change: (basket: Basket, context: Context) => void): Handler =>
  (context) => {
    // The change must be complete before the JSON is built, since that reads the basket again from
    // the session.
    change(basketOf(context.run, context.session), context);
    return basketJson(context);
  };

const basketPage = (context: Context) => {
  const bill = billOf(context.run, context.session);
  const title = t('Sepetim', 'My Basket');
  const filled = html`${billView(bill)}<a class="button" href="/orders/checkout/">${t('Alışverişi Tamamla', 'Check Out')}</a>`;
  return page(context, { title, body: html`<h1>${title}</h1>${bill.lines.length > 0 ? filled : html`<p>${EMPTY_BASKET}</p>`}` });
};

export const basketRoutes: Routes = {
  'GET /baskets/basket/': (context) => (context.wantsJson ? basketJson(context) : basketPage(context)),

  'POST /baskets/basket/': changing((basket, context) => {
    const fields = context.fields('json');
    const product = productByPk(fields.integer('product'));
    if (!product) throw refusal(t('Ürün bulunamadı.', 'The product was not found.'));
    // Adding counts on top of what is there: 2 in the basket and 3 more give 5. That total is both
    // what is tested and what is set.
    const quantity = quantityIn(fields, 1) + (lineOf(basket, product.pk)?.quantity ?? 0);
    check({ non_field_errors: obstacle(context.run, product, quantity) });
    setLine(context.run, basket, product, { quantity });
  }),

  'PUT /baskets/basket/': changing((basket, context) => {
    const fields = context.fields('json');
    const line = lineOf(basket, fields.integer('product'));
    if (!line) throw refusal(t('Bu ürün sepetinizde değil.', 'This product is not in your basket.'));
    // Here the number replaces the old one. 0 skips the obstacle test, so a product that has
    // become unavailable doesn't block the request.
    const quantity = quantityIn(fields, 0);
    check({ non_field_errors: quantity > 0 && obstacle(context.run, line.product, quantity) });
    // The gift note is passed on only if attributes were sent, so a plain change of quantity
    // doesn't mention it.
    setLine(context.run, basket, line.product, { quantity, ...(fields.has('attributes') && { giftNote: giftNoteIn(fields) }) });
  }),

  'PATCH /baskets/basket/': changing((basket, context) => {
    const fields = context.fields('form');
    if (!fields.has('remove_voucher_code')) return applyVoucher(context, basket, fields.text('voucher_code'));
    // Compares objects, not codes, so it relies on voucherByCode giving the same object each time.
    if (voucherByCode(fields.text('remove_voucher_code')) !== basket.voucher) throw refusal(UNKNOWN_VOUCHER);
    basket.voucher = undefined;
  }),

  'DELETE /baskets/basket/': changing(emptyBasket),

  'PATCH /baskets/basket_items/': (context) => {
    const fields = context.fields('json');
    // Looks up by the line's own id, unlike PUT above, which goes by product. The search stays
    // within this session's basket, so ids from other baskets aren't found.
    const line = basketOf(context.run, context.session).lines.find(({ id }) => id === fields.integer('id'));
    found(line).giftNote = giftNoteIn(fields);
    return {};
  },
};
