/*
 * Plays the payment page of the fast checkout. The GET route shows address, bill and a single pay
 * button; the POST route approves the payment, settles it at once and leads to the page of the
 * completed order. If settling is refused, the reasons are shown on this page instead.
 */
import { addressView } from '@/shop/addresses/addressView';
import { billView } from '@/shop/basket/billView';
import { completedPath, paymentByKey, settle } from '@/shop/checkout/payments';
import type { Context } from '@/shop/http/context';
import { found, Refusal } from '@/shop/http/errors';
import { redirect } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { alert } from '@/shop/pages/forms';
import { t } from '@/shop/values/text';
import { outsidePage, yesOrNo } from './outsidePage';

const TITLE = t('Hızlı ödeme', 'Fast checkout');

export const zuventaPaymentPath = (key: string) => `/__demo/outside/zuventa/pay/${key}/` as const;

/**
 * A payment made by other means is turned into undefined, so its key is handled exactly like an
 * unknown one on both routes.
 */
const paymentOf = ({ run, param }: Context) => {
  const payment = paymentByKey(run, param('key'));
  return found(payment?.purchase.payment === 'checkout_provider' ? payment : undefined);
};

export const zuventaPaymentRoutes: Routes = {
  [`GET ${zuventaPaymentPath(':key')}`]: (context: Context) => {
    const { address, bill } = paymentOf(context).purchase;
    return outsidePage(context, 'Zuventa', TITLE, [addressView(address), billView(bill), yesOrNo(t('Öde', 'Pay'))]);
  },

  [`POST ${zuventaPaymentPath(':key')}`]: (context: Context) => {
    const payment = paymentOf(context);
    // The verdict is set before settle receives the payment, and there is no button for declining,
    // so pressing the button can only approve.
    payment.verdict = 'approved';
    try {
      return redirect(completedPath(settle(context.run, payment)));
    } catch (error) {
      // Only a Refusal has messages meant for the visitor; any other error is passed on.
      if (!(error instanceof Refusal)) throw error;
      // The body holds messages by field. The field names are dropped and the lists joined, so two
      // fields with one message each give one notice with both.
      return outsidePage(context, 'Zuventa', TITLE, alert(Object.values(error.body).flat()));
    }
  },
};
