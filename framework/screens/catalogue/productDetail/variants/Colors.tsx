import { variantOptions } from '@/framework/screens/catalogue/productDetail/pageOptions';
import { Thumbnail } from '@/framework/screens/catalogue/productDetail/Thumbnail';
import { ScrollView, TouchableOpacity, View } from '@/framework/ui/kit';
import { GroupFrame } from './GroupFrame';
import { optionButton, type SelectorProps, stateOf } from './selector';

export const Colors = (selector: SelectorProps) => {
  const { data, status, testID } = selector;
  const inSheet = status === 'modal';
  const sheet = inSheet ? 'productDetail.variants.colors' : 'productDetail.views.variants.colors';
  return (
    <GroupFrame data={data} sheet={sheet} testID={testID} chosen={data.options.find(({ isSelected }) => isSelected)?.label}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} className={`${sheet}.buttonsContainer`}>
        {data.options.map((option) => (
          <View key={option.value} className={`${sheet}.buttonContainer`}>
            <TouchableOpacity
              {...optionButton(selector, option)}
              testID={inSheet ? `color-variant-button-${option.pk}` : undefined}
              hitSlop={2}
              className={[`${sheet}.buttonImageContainer`, `${sheet}.buttonImageContainer${stateOf(option)}`]}
            >
              <Thumbnail
                testID={inSheet ? `color-variant-image-${option.pk}` : undefined}
                image={option.image}
                crop={variantOptions.colors.buttonImage}
                className={`${sheet}.buttonImage`}
              />
              {!inSheet && option.isSelected && <View className="productDetail.views.variants.colors.buttonImageTriangle" />}
            </TouchableOpacity>
          </View>
        ))}
      </ScrollView>
    </GroupFrame>
  );
};
