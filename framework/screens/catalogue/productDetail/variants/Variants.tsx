import type { ChoiceMode } from '@/framework/containers/productDetail/actions';
import type { Product, Variant } from '@/framework/containers/productDetail/records';
import { View } from '@/framework/ui/kit';
import { Colors } from './Colors';
import { ModalVariant } from './ModalVariant';
import { DefaultVariant, Sizes } from './Sizes';
import type { OnSelect } from './selector';

interface Props {
  variants: Variant[];
  /** Whether they stand on the page or in the quick sheet. */
  status: ChoiceMode;
  product?: Product;
  onSelect: OnSelect;
}

const SELECTORS = { modalVariant: ModalVariant, color: Colors, size: Sizes, defaultVariant: DefaultVariant };

const isKnown = (type: string): type is keyof typeof SELECTORS => type in SELECTORS;

export const Variants = ({ variants, status, product, onSelect }: Props) => {
  const selectors = variants.map((group) => {
    const kind = isKnown(group.type) ? group.type : 'defaultVariant';
    const Selector = SELECTORS[kind];
    const testID = status === 'modal' ? `${kind}_${group.key}` : undefined;
    return (
      <Selector key={group.key} data={group} status={status} product={product} variantSelection={onSelect} testID={testID} />
    );
  });
  if (status === 'modal' || selectors.length === 0) return selectors;
  return <View className="productDetail.variants.variants.container">{selectors}</View>;
};
