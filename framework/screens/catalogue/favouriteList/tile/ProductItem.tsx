import { memo, use, useMemo } from 'react';
import type { ListedFavourite, Product } from '@/framework/containers/favouriteList/records';
import { texts } from '@/framework/core/locale/language';
import { ItemImage } from '@/framework/screens/catalogue/shared/ItemImage';
import { shareProduct } from '@/framework/screens/catalogue/shared/shareProduct';
import { hitSlopFor, Icon, IconButton, spoken, TouchableOpacity, useLatest, View } from '@/framework/ui/kit';
import { Metrics } from '@/framework/ui/tokens';
import { ColorVariants } from './ColorVariants';
import { ShownFavourite } from './contexts';
import { ProductWords } from './ProductWords';

interface Props {
  item: ListedFavourite;
  goToTop: () => void;
  onOpen: (product: Product, url: string) => void;
  onRemoveProduct: (favouritePk: number, product: Product) => void;
  onBasketClick: (product: Product) => void;
}

const SHEET = 'favouriteList.views.productItem';
const NO_PICTURE = {};
/** The two share the gap between them. */
const AROUND_HEART = { top: 12, right: 5, bottom: 2, left: 14 };
const AROUND_BASKET = { top: 2, right: 5, bottom: 17, left: 14 };
const AROUND_SHARE = hitSlopFor({ width: Metrics.icons.medium, height: Metrics.icons.small });

const handlersOf = (latest: () => Props) => {
  const product = () => latest().item.product;
  return {
    open: () => latest().onOpen(product(), product().url),
    openColour: (url: string) => latest().onOpen(product(), url),
    share: () => shareProduct(product().name, product().url),
    choose: () => latest().onBasketClick(product()),
    remove: () => {
      latest().onRemoveProduct(latest().item.pk, product());
      latest().goToTop();
    },
  };
};

const Picture = () => (
  <ItemImage
    product={use(ShownFavourite) ?? NO_PICTURE}
    imageWidth={160}
    imageHeight={198}
    imageClassName={`${SHEET}.imageWrapper`}
  />
);

/** All that is the same for every product. */
const Frame = memo(function Frame({ open, openColour, share, choose, remove }: ReturnType<typeof handlersOf>) {
  return (
    <>
      {/* For the hand alone: keyboard and screen reader open the product by its name. */}
      <TouchableOpacity aria-hidden focusable={false} activeOpacity={1} onPress={open}>
        <Picture />
      </TouchableOpacity>
      <View className={`${SHEET}.infoContainer`}>
        <TouchableOpacity activeOpacity={1} onPress={open}>
          <ProductWords />
        </TouchableOpacity>
        <View className={`${SHEET}.bottomContainer`}>
          <View className={`${SHEET}.variantsContainer`}>
            <ColorVariants navigateToDetail={openColour} />
          </View>
          <TouchableOpacity aria-label={spoken(texts().collection.SHARE_BUTTON)} hitSlop={AROUND_SHARE} onPress={share}>
            <Icon name="share" size={Metrics.icons.small} />
          </TouchableOpacity>
        </View>
      </View>
      <IconButton
        icon="favourite-full"
        label={texts().sidebar.FAVOURITE}
        aria-pressed
        hitSlop={AROUND_HEART}
        className={`${SHEET}.heartIconWrapper`}
        iconClassName={`${SHEET}.heartIcon`}
        onPress={remove}
      />
      <IconButton
        icon="add-to-cart"
        label={texts().product.ADD_TO_CART}
        hitSlop={AROUND_BASKET}
        className={`${SHEET}.addIconWrapper`}
        iconClassName={`${SHEET}.addIcon`}
        onPress={choose}
      />
    </>
  );
});

/** One favourite. The list reuses it for other products, so it keeps nothing of its own. */
export const ProductItem = memo(function ProductItem(props: Props) {
  const { product } = props.item;
  const latest = useLatest(props);
  const handlers = useMemo(() => handlersOf(latest), [latest]);
  return (
    <View role="group" aria-label={product.name} className={`${SHEET}.container`}>
      <ShownFavourite value={product}>
        <Frame {...handlers} />
      </ShownFavourite>
    </View>
  );
});
