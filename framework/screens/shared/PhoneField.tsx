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

const FULL_NUMBER = '0 (555) 555 55 55';

/** The `maskOptions` of the account's forms. */
export const PLAIN_DIGITS_IN_ENGLISH = { en: { dddMask: '99999999999' } };

/** A mobile number, shown with its mask. */
export const PhoneField = ({ value, onChangeText, prefix = '', ...field }: Props) => {
  const isBlank = value.length <= prefix.length;
  const take = (masked: string) => {
    const digits = removeNotNumbers(masked);
    if (digits.length >= prefix.length) onChangeText(digits);
  };
  return (
    <Input
      {...field}
      mask
      maskType="cel-phone"
      keyboardType="number-pad"
      autoComplete="tel-national"
      maxLength={FULL_NUMBER.length}
      value={value}
      onChangeText={take}
      onFocus={() => isBlank && onChangeText(prefix)}
      onBlur={() => isBlank && onChangeText('')}
    />
  );
};
