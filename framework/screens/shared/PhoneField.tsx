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
const normalize = (digits: string, prefix = '') => digits.replace(new RegExp(`^(?:${prefix})?(?:(?:00)?90)?0?(?=5)`), '0');

/** The `maskOptions` of the account's forms. */
export const PLAIN_DIGITS_IN_ENGLISH = { en: { dddMask: '99999999999' } };

/** A mobile number, shown with its mask. */
export const PhoneField = ({ value, onChangeText, prefix = '', ...field }: Props) => {
  const isBlank = value.length <= prefix.length;
  /** A number that is typed behind the prefix may turn out to begin with it once more. */
  const mayRepeatPrefix = useRef(false);
  const take = (text: string) => {
    const digits = removeNotNumbers(text);
    const added = digits.startsWith(value) ? digits.slice(value.length) : '';
    if (isBlank) mayRepeatPrefix.current = added.length === 1;

    // A whole number that is pasted behind another replaces it.
    let number = normalize(added.length >= DIGITS - 1 ? added : digits);
    if (value.length === DIGITS && digits.length === DIGITS + 1 && number.length > DIGITS) {
      // One digit too many: inside the number it would push out the last one.
      if (!added || !mayRepeatPrefix.current) return;
      mayRepeatPrefix.current = false;
      number = normalize(digits, prefix);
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
      onFocus={() => isBlank && onChangeText(prefix)}
      onBlur={() => {
        mayRepeatPrefix.current = false;
        if (isBlank) onChangeText('');
      }}
    />
  );
};
