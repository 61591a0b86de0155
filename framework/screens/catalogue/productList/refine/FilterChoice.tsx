import type { FacetChoice } from '@/framework/containers/productList/records';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';

interface Props {
  choice: FacetChoice;
  isVisual: boolean;
  onPress: () => void;
}

const HALF_THE_GAP = 5;

/** A swatch of the choice's colour, or a chip with its words. */
export const FilterChoice = ({ choice: { label, hex, isSelected = false }, isVisual, onPress }: Props) => {
  const wrapper = `productList.views.filterItem.${isVisual ? 'visualFilterWrapper' : 'choiceWrapper'}` as const;
  return (
    <TouchableOpacity
      role="checkbox"
      aria-label={label}
      aria-checked={isSelected}
      hitSlop={HALF_THE_GAP}
      className={[wrapper, isSelected && `${wrapper}Active`]}
      onPress={onPress}
    >
      {isVisual ? (
        <View className="productList.views.filterItem.visualFilter" defaultStyle={{ backgroundColor: hex ?? undefined }} />
      ) : (
        <Text
          className={['productList.views.filterItem.choiceText', isSelected && 'productList.views.filterItem.choiceTextActive']}
        >
          {label}
        </Text>
      )}
    </TouchableOpacity>
  );
};
