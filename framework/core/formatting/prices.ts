import { CurrencyService } from '@/framework/core/locale/currency';
import { Language } from '@/framework/core/locale/language';
import { layoutDirection } from '@/framework/core/platform/layoutDirection';
import { ServiceContainer } from '@/framework/core/serviceContainer';

/** The shop sends amounts as texts with two decimals; what the app works out itself is a number. */
export type Amount = string | number | null | undefined;
/** 0 cuts the fraction off, 2 adds ",00" to an amount without one. Any other mode leaves it as it is. */
type DecimalMode = number | string | undefined;

/** "1299.90" → "1.299,90". A fraction of two zeros is dropped, any other stays as it is. */
export const toMoneyFormat = (amount: Amount) => {
  if (!amount && amount !== 0) return undefined;
  const [whole = '', fraction] = String(amount).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '.');
  return fraction && fraction !== '00' ? `${grouped},${fraction}` : grouped;
};

export const priceAfterComma = (money: string | undefined, mode: DecimalMode) => {
  if (!money) return money;
  const hasFraction = /,\d+$/.test(money);
  if (mode === 0 && hasFraction) return money.slice(0, money.indexOf(','));
  return mode === 2 && !hasFraction ? `${money},00` : money;
};

export const priceFormatter = (amount: Amount, mode?: DecimalMode) => priceAfterComma(toMoneyFormat(amount), mode);

/** An amount as this edition writes it, without the currency. */
export const basePriceFormatter = (amount: Amount) =>
  priceFormatter(amount, ServiceContainer.get('integrationMaps').general.PRICE_FORMATTER);

/** "1.299,90" → "1.299,90 TL". Without a code it is the current currency; an unknown code is its own label. */
export const getPriceWithCurrency = (amount?: Amount, code?: string | null) => {
  const entry = CurrencyService.findCurrencyFromCode(code);
  const label = entry?.label ?? (code || ServiceContainer.get('currency')?.label) ?? '';
  const sign = typeof label === 'object' ? Language.translate(label) : label;
  const signLeads = entry?.labelPosition === (layoutDirection.isRTL() ? 'right' : 'left');
  return signLeads ? `${sign} ${amount || ''}` : `${amount || ''} ${sign}`;
};

/** Despite its name, to whole cents: 199.999 → "200.00". */
export const roundToNearestTen = (amount: Amount) => (Math.round(Number(amount) * 100) / 100).toFixed(2);

export const hasDiscountOnPrice = (price: Amount, retailPrice: Amount) => Boolean(price && retailPrice) && price !== retailPrice;

/** @edition "%25": in Turkish the sign comes first. */
export const getDiscountPercentage = (price: Amount, retailPrice: Amount) =>
  `%${Math.round(100 - (Number(price) / Number(retailPrice)) * 100)}`;

/** @edition The sign of a currency; empty for an unknown code. */
export const currencyText = (code: string | null | undefined) => CurrencyService.findCurrencyFromCode(code)?.label ?? '';
