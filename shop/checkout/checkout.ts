import { badEmail, badPhone, noConsent } from '@/shop/account/rules';
import { userByPk } from '@/shop/account/users';
import type { PostalAddress } from '@/shop/addresses/postalAddress';
import type { Context } from '@/shop/http/context';
import { check } from '@/shop/http/errors';
import type { Fields } from '@/shop/http/fields';
import type { Order, Purchase } from '@/shop/orders/order';
import { sessionState } from '@/shop/state';
import { t } from '@/shop/values/text';

/** How far a session has come. */
interface Checkout {
  guest?: { email: string; phone: string };
  address?: PostalAddress;
  carrier?: Purchase['carrier'];
  /** A fast checkout has been started and not ended. */
  isFast?: boolean;
  /** The one payment that a bank or provider may still confirm. */
  paymentKey?: string;
  placed: Order[];
}

export const checkoutOf = sessionState((): Checkout => ({ placed: [] }));

/** An accepted guest stays accepted: the app starts over right before it opens the page. */
export const startOver = (checkout: Checkout) => {
  checkout.address = undefined;
  checkout.carrier = undefined;
  checkout.paymentKey = undefined;
};

export const buyerOf = ({ run, session }: Context) => userByPk(run, session.userPk) ?? checkoutOf(session).guest;

const BARRED_ADDRESS = 'yasakli@example.com';

/** Accepts the guest, or tells what is wrong with the e-mail address; anything else that is wrong is refused. */
export const acceptGuest = ({ session }: Context, fields: Fields) => {
  const email = fields.text('user_email').trim();
  const phone = fields.text('phone');
  check({ phone: badPhone(phone), confirm: noConsent(fields.flag('confirm')) });
  const problem =
    badEmail(email) ||
    (email.toLowerCase() === BARRED_ADDRESS &&
      t('Bu e-posta adresiyle sipariş verilemiyor.', 'Orders cannot be placed with this e-mail address.'));
  checkoutOf(session).guest = problem ? undefined : { email, phone };
  return problem;
};

/** The checkout page; what the app opened stays the app's. */
export const checkoutPath = ({ query }: Context, { action = '', step }: { action?: string; step?: string } = {}) => {
  const kept = [query.get('platform') === 'app' && 'platform=app', step && `step=${step}`].filter(Boolean).join('&');
  return `/orders/checkout/${action && `${action}/`}${kept && `?${kept}`}`;
};
