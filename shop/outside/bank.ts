/*
 * Plays the bank's page on which a card payment is confirmed or declined. The GET route shows the
 * merchant, the instalments and the sum to pay; its form posts to the same address, where the POST
 * route notes the verdict on the payment and sends the browser back to the shop. The payment is
 * not settled here, only marked.
 */
import { row } from '@/shop/basket/billView';
import { paymentByKey } from '@/shop/checkout/payments';
import type { Context } from '@/shop/http/context';
import { found } from '@/shop/http/errors';
import { redirect } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { BANK, instalmentsText } from '@/shop/orders/order';
import { html } from '@/shop/pages/html';
import { SHOP_NAME } from '@/shop/pages/layout';
import { money } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import { hasAgreed, outsidePage, yesOrNo } from './outsidePage';

/** "completed" stands here on purpose: a client that takes the word for a placed order is found out. */
export const bankPath = (key: string) => `/__demo/outside/bank/completed/${key}/` as const;

const paymentOf = ({ run, param }: Context) => found(paymentByKey(run, param('key')));

export const bankRoutes: Routes = {
  // Given ':key', bankPath yields the route pattern, so the links and both routes share one
  // template and change together.
  [`GET ${bankPath(':key')}`]: (context: Context) => {
    const { bill, instalments } = paymentOf(context).purchase;
    return outsidePage(context, BANK, t('Kart doğrulama', 'Card confirmation'), [
      html`<div class="summary">${row(t('İş yeri', 'Merchant'), SHOP_NAME)}
${row(instalmentsText(instalments), html`<b>${money(bill.payable)}</b>`)}</div>`,
      yesOrNo(t('Ödemeyi Onayla', 'Confirm Payment'), t('Ödemeyi Reddet', 'Decline Payment')),
    ]);
  },

  [`POST ${bankPath(':key')}`]: (context: Context) => {
    const payment = paymentOf(context);
    // The first answer stands, because the assignment happens only while no verdict is set. Going
    // back and pressing the other button after an approval leaves it approved.
    payment.verdict ??= hasAgreed(context) ? 'approved' : 'declined';
    // The address carries the payment's key after either answer, so the outcome has to be read
    // from the verdict and not from the result parameter.
    return redirect(`/orders/payment-return/?result=${payment.key}`);
  },
};
