import { removeNotNumbers } from '@/framework/core/formatting';
import { Input } from '@/framework/ui/components';
import type { InputProps } from '@/framework/ui/kit';

interface Props extends InputProps {
  /** Digits only, in both directions. */
  value: string;
  onChangeText: (digits: string) => void;
}

const MOBILE_PREFIX = '05';
const FULL_NUMBER = '0 (555) 555 55 55';

/** A mobile number. While it is being typed, the beginning that all of them have is given and can't be deleted. */
export const PhoneField = ({ value, onChangeText, ...field }: Props) => {
  const isBlank = value.length <= MOBILE_PREFIX.length;
  const take = (masked: string) => {
    const digits = removeNotNumbers(masked);
    if (digits.length >= MOBILE_PREFIX.length) onChangeText(digits);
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
      onFocus={() => isBlank && onChangeText(MOBILE_PREFIX)}
      onBlur={() => isBlank && onChangeText('')}
    />
  );
};
