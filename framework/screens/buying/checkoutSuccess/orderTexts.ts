import type { ShippingAddress } from '@/framework/containers/checkout/records';
import type { Amount } from '@/framework/core/formatting';

const after = (mark: string, place?: { name: string } | null) => (place?.name ? mark + place.name : '');

export const addressText = ({
  line,
  district,
  township,
  city,
}: Pick<ShippingAddress, 'line' | 'district' | 'township' | 'city'>) =>
  ((line ?? '') + after(' ', district) + after('/', township) + after(', ', city)).replace(/^[\s,/]+/, '');

/** The shop may send the number as a number. */
export const maskedPhone = (phone: string | number) => {
  const digits = String(phone);
  return `${digits.slice(0, 4)} *** ** ${digits.slice(-2)}`;
};

/** Less than one whole unit of the currency. */
export const countsAsNothing = (amount: Amount) => Number.parseInt(String(amount), 10) === 0;

export const deducted = (amount: Amount) => (!amount || countsAsNothing(amount) ? amount : -Number(amount));
