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

/** Many enter their number without its 0 or with the country's code. */
const normalize = (digits: string) => digits.replace(/^(?:0*90)?0*(?=5)/, '0');

/** The number in a field that held `value`, after an edit; none if the edit isn't taken. */
const nextNumber = (digits: string, value: string, prefix: string, known: string) => {
  const number = normalize(digits);
  if (number.length <= DIGITS) return number.length < prefix.length ? prefix : number;

  // A whole number that is typed behind the prefix replaces it. A busy phone still sends both with the next keys.
  const behindPrefix = normalize(digits.slice(prefix.length));
  if (behindPrefix.length <= DIGITS && behindPrefix.startsWith(known)) return behindPrefix;

  // A few digits too many among those of the number would push some out.
  const isSlip = digits.length < value.length + DIGITS - 1 && new RegExp([...value].join('.*')).test(digits);
  // Another number replaced the old one, or was pasted beside it.
  return isSlip ? undefined : normalize(digits.replace(value, '')).slice(0, DIGITS);
};

/** The `maskOptions` of the account's forms. */
export const PLAIN_DIGITS_IN_ENGLISH = { en: { dddMask: '99999999999' } };

/** A mobile number, shown with its mask. */
export const PhoneField = ({ value, onChangeText, prefix = '', ...field }: Props) => {
  const isBlank = value.length <= prefix.length;
  /** The digits with which the number surely begins: the prefix, until it is pasted, left complete, or typed beyond its length. */
  const known = useRef(prefix);
  const take = (text: string) => {
    const digits = removeNotNumbers(text);
    if (isBlank) known.current = prefix;
    const next = nextNumber(digits, value, prefix, known.current);
    if (next === undefined) return;
    const isPasted = isBlank && digits.length >= DIGITS - 1;
    if (isPasted || digits.length > DIGITS) known.current = next;
    onChangeText(next);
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
        if (value.length === DIGITS) known.current = value;
        if (isBlank) onChangeText(prefix);
      }}
      onBlur={() => isBlank && onChangeText('')}
    />
  );
};
