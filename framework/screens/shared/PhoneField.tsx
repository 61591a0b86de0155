import { type ComponentProps, useRef } from 'react';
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

/** Many enter their number without its 0 or with the country's code, and some do so behind the prefix. */
const normalize = (digits: string, prefix = '') => digits.replace(new RegExp(`^(?:${prefix})?(?:0*90)?0*(?=5)`), '0');

/** The `maskOptions` of the account's forms. */
export const PLAIN_DIGITS_IN_ENGLISH = { en: { dddMask: '99999999999' } };

/** A mobile number, shown with its mask. */
export const PhoneField = ({ value, onChangeText, prefix = '', ...field }: Props) => {
  const isBlank = value.length <= prefix.length;
  /** How the text begins as long as it holds all that was typed behind the prefix. */
  const typed = useRef('');
  const take = (text: string) => {
    const digits = removeNotNumbers(text);
    // Ten digits or more at once were pasted.
    if (isBlank && digits.length < DIGITS - 1) typed.current = prefix;

    let number = normalize(digits);
    if (number.length > DIGITS && typed.current && digits.startsWith(typed.current)) {
      // What was typed turns out to be a whole number, so the digits before it go.
      number = normalize(digits, prefix);
      // A busy phone puts further keys behind the old text. Behind the new one they are too many.
      typed.current = digits;
    }
    if (number.length > DIGITS) {
      // A few digits more would push out those of the number. A whole one replaces that beside which it was pasted.
      const holdsValue = new RegExp([...value].join('.*')).test(number);
      if (holdsValue && digits.length < value.length + DIGITS - 1) return;
      number = normalize(digits.replace(value, ''));
    }
    onChangeText(number.length < prefix.length ? prefix : number.slice(0, DIGITS));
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
      onFocus={() => {
        // Whoever left a number half typed goes on with it.
        if (value.length === DIGITS) typed.current = '';
        if (isBlank) onChangeText(prefix);
      }}
      onBlur={() => isBlank && onChangeText('')}
    />
  );
};
