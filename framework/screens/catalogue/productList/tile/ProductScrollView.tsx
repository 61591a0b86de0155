import { type ComponentProps, memo, use, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Product } from '@/framework/containers/productList/records';
import { ItemImage } from '@/framework/screens/catalogue/shared/ItemImage';
import { ArBadge } from '@/framework/ui/components';
import { Pager, TouchableOpacity, useLatest, View } from '@/framework/ui/kit';
import { getStyle } from '@/framework/ui/styles';
import { type Columns, TILE } from './columns';
import { ShownProduct } from './contexts';
import { ScrollViewIndicators } from './ScrollViewIndicators';

interface Props {
  product: Product;
  numberOfColumns: Columns;
  navigateToDetail: () => void;
  /** Only for a product that has an AR model. */
  onArClick?: () => void;
  /** Keep it the same object: a new one renders the pager of every reused tile. */
  scrollViewOptions?: Pick<ComponentProps<typeof Pager>, 'bounces' | 'animated'>;
}

interface Paging {
  /** The product whose pictures a finger has touched. */
  touchedFor?: number;
  activeIndex: number;
  life: number;
}

const PAGES = 3;
const NO_PICTURE = {};

const Picture = ({ place, numberOfColumns }: { place: number; numberOfColumns: Columns }) => (
  <ItemImage
    product={use(ShownProduct)?.image?.[place] ?? NO_PICTURE}
    imageWidth={TILE[numberOfColumns].imageWidth}
    imageHeight={TILE[numberOfColumns].imageHeight}
    imageClassName={[
      `productList.views.productItem.imageWrapper${numberOfColumns}`,
      numberOfColumns === 1 && 'productList.views.productItem.wholePicture1',
    ]}
  />
);

interface PagesProps extends Omit<Props, 'product'>, Omit<Paging, 'touchedFor'> {
  count: number;
  isTouched: boolean;
  showPage: (index: number) => void;
}

const Pages = memo(function Pages({
  count,
  isTouched,
  activeIndex,
  life,
  showPage,
  numberOfColumns,
  navigateToDetail,
  onArClick,
  scrollViewOptions,
}: PagesProps) {
  const touch = () => isTouched || showPage(0);
  // A fling over the middle picture comes back to it.
  const turnTo = (reached: number) => showPage(activeIndex + Math.sign(reached - activeIndex));
  const frame = `productList.views.productItem.imageWrapper${numberOfColumns}` as const;
  const width = Number(StyleSheet.flatten(getStyle(frame)).width);

  // For the hand alone: keyboard and screen reader open the product by its name.
  const pages = [...Array(count || 1).keys()].map((place) =>
    place === 0 || isTouched ? (
      <TouchableOpacity key={place} aria-hidden focusable={false} activeOpacity={1} className={frame} onPress={navigateToDetail}>
        <Picture place={place} numberOfColumns={numberOfColumns} />
      </TouchableOpacity>
    ) : (
      <View key={place} defaultStyle={{ width }} />
    ),
  );

  return (
    <View className={frame}>
      <Pager
        key={life}
        {...scrollViewOptions}
        index={activeIndex}
        onIndexChange={turnTo}
        estimatedWidth={width}
        fixed
        onTouchStart={touch}
        onScroll={touch}
      >
        {pages}
      </Pager>
      {onArClick && <ArBadge className="productList.views.arView.arBadge" onPress={onArClick} />}
      <ScrollViewIndicators count={count} activeIndex={activeIndex} isBesideBadge={Boolean(onArClick)} />
    </View>
  );
});

/** The first pictures of a product, to be swiped. Those behind the first are loaded once a finger has come. */
export const ProductScrollView = ({ product, ...props }: Props) => {
  const [{ touchedFor, activeIndex, life }, setPaging] = useState<Paging>({ activeIndex: 0, life: 0 });
  const isTouched = touchedFor === product.pk;
  // A pager that was touched may still be moving when its cell gets the next product, so that one gets a new pager.
  if (touchedFor !== undefined && !isTouched) setPaging({ activeIndex: 0, life: life + 1 });

  const latestPk = useLatest(product.pk);
  const showPage = useCallback(
    (index: number) => setPaging({ touchedFor: latestPk(), activeIndex: index, life }),
    [latestPk, life],
  );
  const count = Math.min(PAGES, product.image?.length ?? 0);
  return <Pages {...props} count={count} isTouched={isTouched} activeIndex={activeIndex} life={life} showPage={showPage} />;
};
