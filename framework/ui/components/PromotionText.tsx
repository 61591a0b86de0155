import { View } from '@/framework/ui/kit';
import { Text } from './Text';

interface Props {
  offers?: readonly { label?: string }[] | null;
  screenType?: string;
}

/** @edition The labels of a product's offers: the first two in a list, all of them and framed elsewhere. */
export const PromotionText = ({ offers, screenType = 'ProductList' }: Props) => {
  const labelled = offers ?? [];
  const inList = screenType === 'ProductList';
  return (inList ? labelled.slice(0, 2) : labelled).map(({ label }, place) =>
    label ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: two offers may have the same label
      <View key={place} className={!inList && 'components.promotionText.container'}>
        <Text className="components.promotionText.content" numberOfLines={1}>
          {label}
        </Text>
      </View>
    ) : null,
  );
};
