import type { State } from '@/framework/core/store/types';
import { basketOf } from '@/plugins/analytics/basket';
import type { Events } from '@/plugins/analytics/events';
import { currencyOf, type ReportedProduct } from '@/plugins/analytics/product';
import { completedOrder, shownProduct } from '@/plugins/analytics/state';
import { objectSelector, stringifySafely, toNumber, upperCase } from '@/plugins/analytics/values';
import { configOf } from '@/plugins/configOf';
import { contentIdMapper, contentMapper, contentTypeMapper, searchedGroups } from './content';
import { facebookSdk, type SocialEvent, type SocialParams } from './sdk';

export const socialEventNames = {
  ADDED_TO_CARD: 'AddedToCart',
  ADDED_TO_WISHLIST: 'AddedToWishlist',
  COMPLETED_REGISTRATION: 'CompletedRegistration',
  INITIATED_CHECKOUT: 'InitiatedCheckout',
  SEARCHED: 'Searched',
  VIEWED_CONTENT: 'ViewedContent',
  ADDED_PAYMENT_INFO: 'AddedPaymentInfo',
} satisfies Record<string, SocialEvent>;

const facebookMaps = () => configOf('vorelt-fbsdk-service').analytics.integrationMaps;
const appCurrency = ({ currency }: State) => upperCase(currency.currency.code);
const contentType = (products: ReportedProduct[]) => contentTypeMapper(products) || 'product';

const logEvent = (name: keyof typeof socialEventNames, params: SocialParams, price?: unknown) => {
  const present = Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined));
  const valueToSum = toNumber(price);
  if (valueToSum === undefined) facebookSdk.logEvent(socialEventNames[name], present);
  else facebookSdk.logEvent(socialEventNames[name], valueToSum, present);
};

const contentOf = (product: ReportedProduct, quantity?: number): SocialParams => {
  const id = objectSelector(product, facebookMaps().product.contentId) ?? stringifySafely(product.pk);
  return {
    ContentType: contentType([product]),
    Content: JSON.stringify([{ id: String(id), quantity }]),
    ContentID: typeof id === 'number' ? id : String(id),
    Currency: currencyOf(product),
  };
};

const logProduct = (name: 'ADDED_TO_CARD' | 'VIEWED_CONTENT', product: ReportedProduct, quantity: number) =>
  logEvent(name, { Description: product.name || '', ...contentOf(product, quantity) }, product.price);

export const facebookEvents = {
  userRegister: (after) => logEvent('COMPLETED_REGISTRATION', { RegistrationMethod: 'email', Currency: appCurrency(after) }),
  searched(_after, _before, { searchText = '', groups }) {
    const { searchTextTriggerLength, sendOnlyProductContentType } = facebookMaps();
    if (searchText.length < (searchTextTriggerLength || 1)) return;
    const ContentType = sendOnlyProductContentType ? 'product' : searchedGroups(groups);
    logEvent('SEARCHED', { ContentType, SearchString: searchText, Success: '1' });
  },

  productImpression: (after) => logProduct('VIEWED_CONTENT', shownProduct(after), 1),
  addToFav: (_after, _before, { currentProduct: product = {} }) =>
    logEvent('ADDED_TO_WISHLIST', contentOf(product, product.quantity), product.price),

  addedToCart: (_after, _before, { product, quantity }) => logProduct('ADDED_TO_CARD', product, quantity),
  checkoutImpression(after) {
    const { products, totalQuantity, totalAmount } = basketOf(after);
    const { basketId } = facebookMaps().product;
    const params = {
      ContentType: contentType(products),
      Content: contentMapper(products, basketId),
      ContentID: contentIdMapper(products, basketId),
      NumItems: String(totalQuantity),
      Currency: totalQuantity > 0 ? currencyOf(products[0]) : appCurrency(after),
    };
    logEvent('INITIATED_CHECKOUT', params, totalAmount);
  },
  addPaymentInfo: () => logEvent('ADDED_PAYMENT_INFO', { PaymentInfoAvailable: 1 }),
  measuringPurchases(after) {
    const order = completedOrder(after);
    const currency = currencyOf(order) ?? appCurrency(after);
    // Android's SDK crashes the app on a purchase without a currency.
    if (!order || !currency) return;
    facebookSdk.logPurchase(toNumber(order.amount) ?? 0, currency, {
      OrderId: order.number || '',
      ContentType: contentType(order.items),
      NumItems: String(order.itemCount || order.items.length),
      ContentID: contentIdMapper(order.items, facebookMaps().product.checkoutId),
    });
  },
} satisfies Events;
