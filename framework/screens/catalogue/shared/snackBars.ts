import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { NavigationService } from '@/framework/core/navigation/service';
import type { SnackBarData } from '@/framework/core/store/appSlices';

/** The bar may outlive the list, so its button doesn't go by the list's own navigation. */
const leadingTo = (route: 'Basket' | 'Favourite', title: Translation, text: Translation): SnackBarData => ({
  type: 'success',
  text,
  buttonText: title,
  onClick: () => NavigationService.navigate(route, { title }),
});

export const addedToBasket = () => leadingTo('Basket', texts().basket.PAGE_TITLE, texts().basket.ADDED_TO_CART);

export const addedToFavourites = () => leadingTo('Favourite', texts().favourite.PAGE_TITLE, texts().favourite.ADDED_TO_FAVOURITE);
