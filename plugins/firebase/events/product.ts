import type { State } from '@/framework/core/store/types';
import type { Events } from '@/plugins/analytics/events';
import { currencyOf, photoCount, type ReportedProduct } from '@/plugins/analytics/product';
import { pageOf, photographedProduct, shownList, shownProduct } from '@/plugins/analytics/state';
import { toNumber } from '@/plugins/analytics/values';
import {
  childSku,
  getProductData,
  ifItemFieldsWanted,
  itemAt,
  itemFields,
  listFields,
  positionInList,
  storedItem,
  storePosition,
  worthOf,
} from '@/plugins/firebase/items';
import { firebaseMaps, logEvent, screenPair } from '@/plugins/firebase/logEvent';
import type { Item } from '@/plugins/firebase/payloads';
import { userPair } from '@/plugins/firebase/user';

const singleItem = (product: ReportedProduct, item: Item) => ({ ...worthOf(product), items: [item], ...childSku(product) });

/** The active list says where the product was found, and later events read that position back. */
const viewedItem = async (state: State, product: ReportedProduct) => {
  if (!shownList(state).products.length) return storedItem(product);
  const position = positionInList(state, product);
  await storePosition(product, position);
  return itemAt(product, position);
};

const handleRemoveFavourite = async (state: State, product: ReportedProduct = {}) =>
  logEvent('REMOVE_FROM_WISHLIST', { ...singleItem(product, await storedItem(product)), ...screenPair(state) });

/** The product page, and favourites wherever they change. */
export const productEvents = {
  async productImpression(after) {
    const product = shownProduct(after);
    const item = await viewedItem(after, product);
    return logEvent('VIEW_ITEM', {
      ...listFields(after, after.productDetail),
      ...singleItem(product, item),
      ...screenPair(after),
      ...ifItemFieldsWanted(itemFields(item, product)),
    });
  },
  notifyWhenInStock: (after, _before, { variant }) =>
    logEvent('USER_STOCK_ALERT', {
      ...userPair(after),
      selected_size: variant?.label,
      ...screenPair(after),
      items: [itemAt(shownProduct(after))],
      ...childSku(shownProduct(after)),
    }),
  shareProduct(after) {
    const product = getProductData(shownProduct(after));
    return logEvent('SHARE', { ...userPair(after), item_id: product.productId, ...screenPair(after), ...childSku(product) });
  },
  onVariantChange(after, _before, { variantType, variant }) {
    const common = { ...userPair(after), ...screenPair(after) };
    if (variantType === 'size') return logEvent('SELECT_SIZE', { ...common, selected_size: variant });
    if (variantType === 'color') return logEvent('SELECT_COLOR', { ...common, selected_color: variant });
  },
  viewProductPhoto(after, _before, data) {
    if (!firebaseMaps().viewProductPhoto.pageList.includes(pageOf(after) ?? '')) return;
    const product = getProductData(photographedProduct(after, data.product));
    return logEvent('VIEW_PRODUCT_PHOTO', {
      ...userPair(after),
      area_of_photo: pageOf(after),
      ...screenPair(after),
      index: data.index,
      number_of_photo: photoCount(product),
      ...worthOf(product),
      ...childSku(product),
    });
  },
  zoomProductPhoto(after, _before, data) {
    const product = getProductData(photographedProduct(after, typeof data === 'object' ? data.product : undefined));
    return logEvent('ZOOM_PRODUCT_PHOTO', {
      ...userPair(after),
      area_of_photos: pageOf(after),
      ...screenPair(after),
      number_of_photos: product.images?.length,
      value: toNumber(product.price),
      currency: product.currency,
      ...childSku(product),
    });
  },

  /** The product page raises this too, but reports its own favourite by `addToFavOnPd`. */
  async addToFav(after, _before, data) {
    const product = shownList(after).products.find(({ pk }) => pk === data.product);
    if (!product || pageOf(after) === 'ProductDetail') return;
    const item = await storedItem(product);
    return logEvent('ADD_TO_WISHLIST', { ...singleItem(product, item), ...screenPair(after), ...itemFields(item, product) });
  },
  addToFavOnPd: async (after, _before, { currentProduct: product }) =>
    product && logEvent('ADD_TO_WISHLIST', { ...singleItem(product, await storedItem(product)), screen_type: pageOf(after) }),
  async addToFavOnBasket(after, _before, { currentProduct: product = {} }) {
    const item = await storedItem(product);
    return logEvent('ADD_TO_WISHLIST', {
      ...singleItem(product, item),
      ...screenPair(after),
      ...ifItemFieldsWanted(itemFields(item, product)),
    });
  },
  removeFromFavOnPd: (after, _before, { product }) => handleRemoveFavourite(after, product),
  removeFromFavOnPl: (after, _before, { product, screenName }) =>
    screenName === 'ProductList' && handleRemoveFavourite(after, product),
  removeFromFavOnFl: (after, _before, { product }) => pageOf(after) === 'Favourite' && handleRemoveFavourite(after, product),
  selectFavouriteProduct(after, _before, data) {
    const item = itemAt(data.product);
    return logEvent('SELECT_FAVOURITE_PRODUCT', {
      ...screenPair(after),
      currency: currencyOf(data.product),
      value: item.price,
      items: [item],
      ...ifItemFieldsWanted(listFields(after, data)),
      ...childSku(data.product),
    });
  },
} satisfies Events;
