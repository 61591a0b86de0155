import { type Amount, getPriceWithCurrency, priceFormatter } from '@/framework/core/formatting';
import { Text, type TextProps } from './Text';

interface Props extends Omit<TextProps, 'children'> {
  price: Amount;
  /** A code of the currency table, or the label itself. Without one, the currency of the moment. */
  currency?: string;
  /** 1 drops a fraction of ",00", 2 always shows one. Without a format, or with 0, the amount is shown as it comes. */
  format?: 0 | 1 | 2;
}

/** Renders nothing without an amount. */
export const Price = ({ price, currency, format, ...props }: Props) =>
  price || price === 0 ? (
    <Text {...props}>{getPriceWithCurrency(format ? priceFormatter(price, format) : String(price), currency)}</Text>
  ) : null;
