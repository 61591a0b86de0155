import type { Product } from '@/framework/containers/combineDetail/records';
import { texts } from '@/framework/core/locale/language';
import { ItemImage } from '@/framework/screens/catalogue/shared/ItemImage';
import { Price, Text } from '@/framework/ui/components';
import { Button, View } from '@/framework/ui/kit';

const SHEET = 'combine.views.combineItem';

/** One member of a set. Its button leads to the member's own page, where colour and size are chosen. */
export const CombineItem = ({ product, onPress }: { product: Product; onPress: () => void }) => {
  const { brand, name, price, currency } = product;
  return (
    <View role="group" aria-label={name} className={`${SHEET}.container`}>
      <ItemImage product={product.image?.[0] ?? {}} imageWidth={400} imageHeight={400} imageClassName={`${SHEET}.imageWrapper`} />
      <View className={`${SHEET}.infoContainer`}>
        <View>
          {typeof brand === 'string' && brand ? <Text className={`${SHEET}.brand`}>{brand}</Text> : null}
          <Text className={`${SHEET}.name`}>{name}</Text>
          {price ? <Price className={`${SHEET}.price`} price={price} currency={currency} /> : null}
          {product.hasDiscountOnPrice && (
            <Price className={`${SHEET}.retailPrice`} price={product.getRetailPrice()} currency={currency} />
          )}
        </View>
        <Button text={texts().product.ADD_TO_CART} onPress={onPress} />
      </View>
    </View>
  );
};
