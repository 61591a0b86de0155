import type { ComponentProps } from 'react';
import { removeNotNumbers } from '@/framework/core/formatting';
import { Input } from '@/framework/ui/components';

interface Props extends ComponentProps<typeof Input> {
  /** Digits only, in both directions. */
  value: string;
  onChangeText: (digits: string) => void;
  /** The digits that every number begins with. They are filled in on focus and can't be deleted. */
  prefix?: string;
}

const DIGITS = 11;

/** What may stand before a number's last ten digits: many enter theirs whole behind the prefix, some with the country's code. */
const beginning = (prefix: string) => new RegExp(`^(?:${prefix})?(?:(?:00)?90)?0?(?=5)`);

/** The `maskOptions` of the account's forms. */
export const PLAIN_DIGITS_IN_ENGLISH = { en: { dddMask: '99999999999' } };

/** A mobile number, shown with its mask. */
export const PhoneField = ({ value, onChangeText, prefix = '', ...field }: Props) => {
  const isBlank = value.length <= prefix.length;
  const take = (text: string) => {
    const typed = removeNotNumbers(text);
    const isOneMore = value.length === DIGITS && typed.length === DIGITS + 1;
    // A digit inside a full number would push out its last one. Only a pasted "+90 …", of the same length, has replaced it.
    if (isOneMore && typed.startsWith('0') && !typed.startsWith(value)) return;
    const isWhole = typed.length > DIGITS || !typed.startsWith(prefix);
    const digits = isWhole ? typed.replace(beginning(prefix), '0') : typed;
    onChangeText(digits.length < prefix.length ? prefix : digits.slice(0, DIGITS));
  };
  return (
    <Input
      {...field}
      mask
      maskType="cel-phone"
      keyboardType="number-pad"
      autoComplete="tel-national"
      value={value}
      // `onChangeText` gets the text behind the mask, which has cut it.
      onChange={({ nativeEvent }) => take(nativeEvent.text)}
      onFocus={() => isBlank && onChangeText(prefix)}
      onBlur={() => isBlank && onChangeText('')}
    />
  );
};
