import type { ChoiceMode } from '@/framework/containers/productDetail/actions';
import type { Variant, VariantOption } from '@/framework/containers/productDetail/records';

export type OnSelect = (key: string, value: string, mode: ChoiceMode) => void;

/** A selector keeps no choice of its own: it reports the press, and renders the group that the shop then sends. */
export interface SelectorProps {
  data: Variant;
  status: ChoiceMode;
  variantSelection: OnSelect;
  testID?: string;
}

/** What makes a press area one option of its group. */
export const optionButton = ({ data, status, variantSelection }: SelectorProps, option: VariantOption) =>
  ({
    role: 'radio',
    'aria-label': option.label,
    'aria-checked': option.isSelected,
    disabled: !option.isSelectable || option.isSelected,
    onPress: () => variantSelection(data.key, option.value, status),
  }) as const;

/** The ending of an option's state class. One that can't be chosen never looks chosen. */
export const stateOf = ({ isSelectable, isSelected }: VariantOption) => {
  if (!isSelectable) return 'Disabled';
  return isSelected ? 'Selected' : '';
};
