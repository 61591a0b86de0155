import type { VariantGroup, VariantOption } from '@/framework/screens/catalogue/shared/useVariantChooser';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';

interface Props {
  group: VariantGroup;
  onChoose: (option: VariantOption) => void;
}

const HALF_THE_GAP = 4;

/** The colours or the sizes of a product. */
export const VariantOptions = ({ group: { attribute_name, options }, onChoose }: Props) => (
  <>
    <Text className="productList.views.addToCartModal.variantText">{attribute_name}</Text>
    <View role="radiogroup" aria-label={attribute_name} className="productList.views.addToCartModal.variantWrapper">
      {options.map((option) => {
        const { label, value, is_selectable, is_selected } = option;
        return (
          <TouchableOpacity
            key={value}
            role="radio"
            aria-checked={is_selected}
            disabled={!is_selectable}
            hitSlop={HALF_THE_GAP}
            className={[
              'productList.views.addToCartModal.variantItem',
              is_selected && 'productList.views.addToCartModal.selectedVariantItem',
              !is_selectable && 'productList.views.addToCartModal.variantItemDisabled',
            ]}
            onPress={() => onChoose(option)}
          >
            <Text
              className={[
                'productList.views.addToCartModal.variantText',
                is_selected && 'productList.views.addToCartModal.selectedVariantText',
              ]}
            >
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  </>
);
