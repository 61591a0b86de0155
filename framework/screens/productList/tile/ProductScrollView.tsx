import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Product } from '@/framework/containers/productList/records';
import { ItemImage } from '@/framework/screens/shared/ItemImage';
import { Pager, TouchableOpacity, View } from '@/framework/ui/kit';
import { getStyle } from '@/framework/ui/styles';
import { type Columns, TILE } from './columns';
import { ScrollViewIndicators } from './ScrollViewIndicators';

interface Props {
  product: Product;
  numberOfColumns: Columns;
  navigateToDetail: () => void;
}

interface Paging {
  /** The product whose pictures a finger has touched. */
  touchedFor?: number;
  activeIndex: number;
  life: number;
}

const PAGES = 3;
const NO_PICTURE = {};

/** The first pictures of a product, to be swiped. Those behind the first are loaded once a finger has come. */
export const ProductScrollView = ({ product, numberOfColumns, navigateToDetail }: Props) => {
  const [{ touchedFor, activeIndex, life }, setPaging] = useState<Paging>({ activeIndex: 0, life: 0 });
  const isTouched = touchedFor === product.pk;
  // A pager that was touched may still be moving when its cell gets the next product, so that one gets a new pager.
  if (touchedFor !== undefined && !isTouched) setPaging({ activeIndex: 0, life: life + 1 });

  const showPage = (index: number) => setPaging({ touchedFor: product.pk, activeIndex: index, life });
  const touch = () => isTouched || showPage(0);
  // A fling over the middle picture comes back to it.
  const turnTo = (reached: number) => showPage(activeIndex + Math.sign(reached - activeIndex));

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
        key={life}
        index={activeIndex}
        onIndexChange={turnTo}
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
