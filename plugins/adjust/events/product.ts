import type { State } from '@/framework/core/store/types';
import { mappedProduct, Product } from '@/plugins/adjust/payloads';
import { _trackEvent, adjustMaps } from '@/plugins/adjust/trackEvent';
import { _getUserInfo, _getUserProperties } from '@/plugins/adjust/user';
import type { Events } from '@/plugins/analytics/events';
import type { ReportedProduct } from '@/plugins/analytics/product';
import { pageOf, photographedProduct, shownList, shownProduct } from '@/plugins/analytics/state';

const onPage = (state: State, product?: ReportedProduct) => ({
  ...mappedProduct(product),
  page_type: pageOf(state),
  ..._getUserProperties(state),
});

/** Two events: one that names the screen, and one that all screens share. */
const addToFavourite = (eventKey: string, state: State, product?: ReportedProduct) => {
  _trackEvent(eventKey, { ...mappedProduct(product), page: 'AddFavorite', ..._getUserInfo(state) });
  _trackEvent('addToFavourite', onPage(state, product));
};

const trackRemoval = (eventKey: string, state: State, payload: object) =>
  _trackEvent(eventKey, { ...payload, page: 'RemoveFavorite', ..._getUserInfo(state) });

/** The product page, and favourites wherever they change. */
export const productEvents = {
  productImpression(after) {
    const product = shownProduct(after);
    _trackEvent('previewProductPage', { productname: product.name });
    const listed = { ...product, category: shownList(after).category?.name };
    _trackEvent('productImpression', { ...mappedProduct(listed), ..._getUserInfo(after) });
  },
  shareProduct: (after) =>
    _trackEvent('shareProduct', { ...onPage(after, shownProduct(after)), index: '', area_of_photos: pageOf(after) }),
  onVariantChange(after, _before, { variantType, variant }) {
    if (variantType === 'size') _trackEvent('sizeSelection', { ..._getUserProperties(after), selected_size: variant });
    if (variantType === 'color') _trackEvent('colorSelection', { ..._getUserProperties(after), selected_color: variant });
  },
  viewProductPhoto(after, _before, { product, index }) {
    if (!adjustMaps().viewProductPhoto.pageList.includes(pageOf(after) ?? '')) return;
    _trackEvent('viewProductPhoto', {
      ...onPage(after, photographedProduct(after, product)),
      area_of_photos: pageOf(after),
      index,
    });
  },
  zoomProductPhoto: (after, _before, index) => _trackEvent('zoomProductPhoto', { ...onPage(after, shownProduct(after)), index }),

  addToFav: (after, _before, { screenName, currentProduct }) =>
    screenName === 'ProductList' && addToFavourite('addToFavOnPl', after, currentProduct),
  addToFavOnPd: (after) => addToFavourite('addToFavOnPd', after, shownProduct(after)),
  addToFavOnBasket: (after, _before, { currentProduct }) => addToFavourite('addToFavOnBasket', after, currentProduct),
  removeFromFavOnPd: (after) => trackRemoval('removeFromFavOnPd', after, Product(shownProduct(after))),
  removeFromFavOnPl: (after, _before, { screenName, product }) =>
    screenName === 'ProductList' && trackRemoval('removeFromFavOnPl', after, Product(product)),
  removeFromFavOnFl(after, _before, { product }) {
    trackRemoval('removeFromFavOnFl', after, mappedProduct(product));
    _trackEvent('removeFromFavourite', onPage(after, product));
  },
  selectFavouriteProduct(after, _before, { product }) {
    const item = mappedProduct(product);
    _trackEvent('selectFavouriteProduct', {
      page_type: pageOf(after),
      currency: item.currency,
      value: item.price,
      items: [item],
    });
  },
} satisfies Events;
