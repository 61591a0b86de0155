import { memo } from 'react';
import { texts } from '@/framework/core/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { IconButton, View } from '@/framework/ui/kit';
import type { Columns } from './columns';

interface Props {
  isFavourite: boolean;
  favouritePending: boolean;
  numberOfColumns: Columns;
  onFavouriteClick: () => void;
  onBasketClick: () => void;
}

/** The two share the gap between them. */
const AROUND_HEART = { top: 8, right: 8, bottom: 6, left: 14 };
const AROUND_BASKET = { top: 6, right: 8, bottom: 16, left: 14 };

export const FavouriteAndBasketButtons = memo(function FavouriteAndBasketButtons({
  isFavourite,
  favouritePending,
  numberOfColumns,
  onFavouriteClick,
  onBasketClick,
}: Props) {
  const button = `productList.views.favouriteAndBasketButtons.button${numberOfColumns}` as const;
  const icon = `productList.views.favouriteAndBasketButtons.icon${numberOfColumns}` as const;
  return (
    <View className="productList.views.favouriteAndBasketButtons.container">
      {ServiceContainer.get('themeConfig').appSettings.HAS_FAVOURITE && (
        <IconButton
          icon={isFavourite ? 'favourite-full' : 'favourite-empty'}
          label={texts().sidebar.FAVOURITE}
          aria-pressed={isFavourite}
          // Not `disabled`: the second of two quick presses would fall through to the picture and open the product.
          aria-busy={favouritePending}
          onPress={favouritePending ? undefined : onFavouriteClick}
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
