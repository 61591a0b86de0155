import { formatWithMask } from 'react-native-mask-input';
import { removeNotNumbers } from '@/framework/core/formatting';
import type { Translation } from '@/framework/core/locale/Translation';
import { ServiceContainer } from '@/framework/core/serviceContainer';

/** Each 9 stands for a digit. A mobile number has the same eleven digits whatever language the shopper reads. */
const PATTERNS = { 'cel-phone': '9 (999) 999 99 99' };

export interface MaskProps {
  mask?: boolean;
  maskType?: keyof typeof PATTERNS;
  /** By language; one without an entry gets the pattern of the mask's type. */
  maskOptions?: Partial<Record<keyof Translation, { dddMask: string }>>;
}

/** The digits of a text, set into the pattern. It always ends in a digit, so that the delete key always takes one. */
export const applyMask = (text: string, { maskType = 'cel-phone', maskOptions }: MaskProps) => {
  const language = ServiceContainer.get('language');
  const pattern = (language && maskOptions?.[language.key]?.dddMask) ?? PATTERNS[maskType];
  const mask = [...pattern].map((character) => (character === '9' ? /\d/ : character));
  return formatWithMask({ text: removeNotNumbers(text), mask }).masked;
};
