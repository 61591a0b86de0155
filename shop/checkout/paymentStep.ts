/*
 * Shows the last form of the checkout and turns it into an order or a payment that waits for a
 * bank. The purchase is put together from the session's basket and checkout, not from the form,
 * which gives only the method, the consent and the card. The form also carries a fingerprint of
 * the bill it showed, so that the buyer pays for nothing but what was on the page.
 */
import { NOT_A_CHOICE, noConsent } from '@/shop/account/rules';
import { basketObstacle, basketOf } from '@/shop/basket/baskets';
import { billOf } from '@/shop/basket/bill';
import { row } from '@/shop/basket/billView';
import type { Context } from '@/shop/http/context';
import { check, found } from '@/shop/http/errors';
import { instalmentsText, PAYMENTS, type Purchase } from '@/shop/orders/order';
import { bankPath } from '@/shop/outside/bank';
import { consent, type Draft, input, type Option, radios, select } from '@/shop/pages/forms';
import { html } from '@/shop/pages/html';
import { money } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import { chargeCard, INSTALMENTS } from './card';
import { buyerOf, checkoutOf } from './checkout';
import { BASKET_CHANGED, completedPath, fingerprintOf, openPayment, placeOrder } from './payments';
import type { Step } from './step';

/**
 * The methods this form accepts. A fast checkout has a method of its own, which can't be chosen
 * here because take looks only in this list.
 */
const OFFERED = ['credit_card', 'pay_on_delivery'] as const;

const TEST_CARDS = t(
  'Deneme mağazası: sonu 0001 olan kart öder, 0002 reddedilir, 0003 banka onayı ister. Gerçek kart girmeyiniz.',
  'Demonstration shop: a card ending in 0001 pays, 0002 is declined, 0003 asks the bank. Do not enter a real card.',
);

const TERMS = t(
  'Ürünleriniz, özetteki toplam tutar karşılığında seçtiğiniz adrese gönderilir. Siparişinizi kargoya verilene kadar iptal edebilir, teslimattan sonra 14 gün içinde ücretsiz iade edebilirsiniz.',
  'Your products are sent to the chosen address for the total of the summary. You may cancel your order until it is shipped, and return it free of charge within 14 days of delivery.',
);

/**
 * The condition names the payment field and its credit_card option, so both must change together.
 */
const cardFields = (draft: Draft) => html`<fieldset data-when="payment=credit_card">
${input(draft, 'card_holder', t('Kart üzerindeki isim', 'Name on card'))}
${input(draft, 'card_number', t('Kart numarası', 'Card number'), { isNumeric: true, placeholder: t('4000 0000 0000 0001') })}
<p class="muted hint">${TEST_CARDS}</p>
<div class="pair">
${input(draft, 'expiry', t('Son kullanma tarihi', 'Expiry date'), { isNumeric: true, placeholder: t('AA/YY', 'MM/YY') })}
${input(draft, 'security_code', t('Güvenlik kodu', 'Security code'), { isNumeric: true })}
</div>
${select(
  draft,
  'instalments',
  t('Taksit', 'Instalments'),
  INSTALMENTS.map((count): Option => [count, instalmentsText(count)]),
)}
</fieldset>`;

/**
 * The payment step opens only after the guest, address and delivery steps are done, so the buyer,
 * address and carrier are expected to be there. The bill is taken as it stands now, and placeOrder
 * compares it with the basket's bill once more.
 */
const purchaseOf = (context: Context, payment: Purchase['payment'], instalments: number): Purchase => {
  const { run, session } = context;
  const { address, carrier } = checkoutOf(session);
  return {
    userPk: session.userPk,
    email: found(buyerOf(context)).email,
    bill: billOf(run, session),
    address: found(address),
    carrier: found(carrier),
    payment,
    instalments,
  };
};

export const paymentStep: Step = {
  name: 'payment',
  title: t('Ödeme', 'Payment'),
  button: t('Siparişi Tamamla', 'Place Order'),
  event: 'add_payment_info',
  // Nothing comes after this step: placing the order empties the basket and resets the checkout.
  isDone: () => false,

  fields: ({ run, session }, draft) => {
    const bill = billOf(run, session);
    const options = OFFERED.map((payment): Option => [payment, PAYMENTS[payment]]);
    // A bill with 250 payable for two pieces of product 12 is sent along as "250-12x2".
    return html`<input type="hidden" name="shown_bill" value="${fingerprintOf(bill)}">
${radios(draft, 'payment', t('Ödeme yöntemi', 'Payment method'), options)}
${cardFields(draft)}
<details><summary>${t('Mesafeli satış sözleşmesi', 'Distance sales agreement')}</summary><p class="muted">${TERMS}</p></details>
${consent(draft, 'agreement', t('Sözleşmeyi okudum, kabul ediyorum.', 'I have read and accept the agreement.'))}
${row(t('Ödenecek tutar', 'To pay'), html`<b>${money(bill.payable)}</b>`)}`;
  },

  take: (context, fields) => {
    const { run, session } = context;
    const payment = OFFERED.find((offered) => offered === fields.text('payment'));
    const hasChanged = fields.text('shown_bill') !== fingerprintOf(billOf(run, session));
    // Comes before the card is looked at, so a changed basket or a missing consent never ends in a
    // charge.
    check({
      non_field_errors: basketObstacle(run, basketOf(run, session)) || (hasChanged && BASKET_CHANGED),
      payment: !payment && NOT_A_CHOICE,
      agreement: noConsent(fields.flag('agreement')),
    });
    // Only a card payment reads the card fields. Paying on delivery leaves them unchecked and
    // counts as one instalment.
    const card = payment === 'credit_card' ? chargeCard(fields) : undefined;
    const purchase = purchaseOf(context, found(payment), card?.instalments ?? 1);
    // When a bank is needed, basket and stock stay as they are until settle places the order.
    // Otherwise the order is placed now.
    return card?.needsBank ? bankPath(openPayment(run, session, purchase)) : completedPath(placeOrder(run, session, purchase));
  },
};
