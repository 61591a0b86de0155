import { memo, use } from 'react';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { IconButton, type IconButtonProps, View } from '@/framework/ui/kit';
import type { Columns } from './columns';
import { HeartsBusy } from './contexts';

interface Props {
  isFavourite: boolean;
  numberOfColumns: Columns;
  onFavouriteClick: () => void;
  onBasketClick: () => void;
}

/** The two share the gap between them. */
const AROUND_HEART = { top: 8, right: 8, bottom: 6, left: 14 };
const AROUND_BASKET = { top: 6, right: 8, bottom: 16, left: 14 };

/** Not `disabled`: the second of two quick presses would fall through to the picture and open the product. */
const Heart = ({ onPress, ...props }: IconButtonProps) => {
  const isBusy = use(HeartsBusy);
  return <IconButton {...props} aria-busy={isBusy} onPress={isBusy ? undefined : onPress} />;
};

export const FavouriteAndBasketButtons = memo(function FavouriteAndBasketButtons({
  isFavourite,
  numberOfColumns,
  onFavouriteClick,
  onBasketClick,
}: Props) {
  const button = `productList.views.favouriteAndBasketButtons.button${numberOfColumns}` as const;
  const icon = `productList.views.favouriteAndBasketButtons.icon${numberOfColumns}` as const;
  return (
    <View className="productList.views.favouriteAndBasketButtons.container">
      {ServiceContainer.get('themeConfig').appSettings.HAS_FAVOURITE && (
        <Heart
          icon={isFavourite ? 'favourite-full' : 'favourite-empty'}
          label={texts().sidebar.FAVOURITE}
          aria-pressed={isFavourite}
          onPress={onFavouriteClick}
          hitSlop={AROUND_HEART}
          className={button}
          iconClassName={[icon, isFavourite && 'productList.views.favouriteAndBasketButtons.favIconActive']}
        />
      )}
      <IconButton
        icon="add-to-cart"
        label={texts().product.ADD_TO_CART}
        onPress={onBasketClick}
        hitSlop={AROUND_BASKET}
        className={button}
        iconClassName={icon}
      />
    </View>
  );
});
