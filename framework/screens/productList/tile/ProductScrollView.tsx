import { StyleSheet } from 'react-native';
import type { Product } from '@/framework/containers/productList/records';
import { ItemImage } from '@/framework/screens/shared/ItemImage';
import { Pager, TouchableOpacity, useRecyclingState, View } from '@/framework/ui/kit';
import { getStyle } from '@/framework/ui/styles';
import { type Columns, TILE } from './columns';
import { ScrollViewIndicators } from './ScrollViewIndicators';

interface Props {
  product: Product;
  numberOfColumns: Columns;
  navigateToDetail: () => void;
}

const PAGES = 3;
const NO_PICTURE = {};
/** A change of picture leaves the tile's size as it is, so the list needn't measure again. */
const SAME_SIZE = true;

/** The first pictures of a product, to be swiped. Those behind the first are loaded once a finger has come. */
export const ProductScrollView = ({ product, numberOfColumns, navigateToDetail }: Props) => {
  const [activeIndex, setActiveIndex] = useRecyclingState(0, [product.pk]);
  const [isTouched, setTouched] = useRecyclingState(false, [product.pk]);
  const touch = () => setTouched(true, SAME_SIZE);
  // A fling over the middle picture comes back to it.
  const turnTo = (reached: number) => setActiveIndex(activeIndex + Math.sign(reached - activeIndex), SAME_SIZE);

  const frame = `productList.views.productItem.imageWrapper${numberOfColumns}` as const;
  const { imageWidth, imageHeight } = TILE[numberOfColumns];
  const pictures = product.image?.slice(0, PAGES) ?? [];

  // For the hand alone: keyboard and screen reader open the product by its name.
  const pages = (pictures.length ? pictures : [NO_PICTURE]).map((picture, place) =>
    place === 0 || isTouched ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pages are reused for the next product
      <TouchableOpacity key={place} aria-hidden focusable={false} activeOpacity={1} className={frame} onPress={navigateToDetail}>
        <ItemImage product={picture} imageWidth={imageWidth} imageHeight={imageHeight} imageClassName={frame} />
      </TouchableOpacity>
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: as above
      <View key={place} />
    ),
  );

  return (
    <View className={frame}>
      <Pager
        index={activeIndex}
        onIndexChange={turnTo}
        animated={isTouched}
        estimatedWidth={Number(StyleSheet.flatten(getStyle(frame)).width)}
        fixed
        onTouchStart={touch}
        onScroll={touch}
      >
        {pages}
      </Pager>
      <ScrollViewIndicators count={pictures.length} activeIndex={activeIndex} />
    </View>
  );
};
