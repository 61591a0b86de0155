/*
 * Lets the buyer choose a carrier and keeps the choice in the session's checkout. The step is done
 * while a carrier is set; addressStep clears it, so a newly taken address brings the buyer back
 * here.
 */
import { NOT_A_CHOICE } from '@/shop/account/rules';
import { addressView } from '@/shop/addresses/addressView';
import { billOf } from '@/shop/basket/bill';
import { shippingText } from '@/shop/basket/billView';
import { refusal } from '@/shop/http/errors';
import { CARRIERS, type Purchase } from '@/shop/orders/order';
import { type Option, radios } from '@/shop/pages/forms';
import { html } from '@/shop/pages/html';
import { t } from '@/shop/values/text';
import { checkoutOf } from './checkout';
import { GO_ON, type Step } from './step';

/**
 * Looks at own keys only: with the in operator, an inherited name such as "toString" would pass
 * for a carrier.
 */
const isCarrier = (slug: string): slug is Purchase['carrier'] => Object.hasOwn(CARRIERS, slug);

export const deliveryStep: Step = {
  name: 'delivery',
  title: t('Teslimat', 'Delivery'),
  button: GO_ON,
  event: 'add_shipping_info',
  isDone: ({ session }) => checkoutOf(session).carrier !== undefined,

  fields: ({ run, session }, draft) => {
    const { address, carrier } = checkoutOf(session);
    // The fee comes from the basket's bill, so it is the same for each carrier.
    const fee = shippingText(billOf(run, session));
    const options = Object.entries(CARRIERS).map(
      ([slug, { name, days }]): Option => [
        slug,
        html`<span>${name}<br><span class="muted">${days.join('–')} ${t('günde teslim', 'days')}</span></span><b>${fee}</b>`,
      ],
    );
    return [address && addressView(address), radios(draft, 'carrier', t('Kargo firması', 'Carrier'), options, carrier)];
  },

  take: ({ session }, fields) => {
    const carrier = fields.text('carrier');
    if (!isCarrier(carrier)) throw refusal(NOT_A_CHOICE, 'carrier');
    checkoutOf(session).carrier = carrier;
  },
};
