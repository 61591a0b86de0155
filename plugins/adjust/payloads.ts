import type { CompletedOrder as Order } from '@/framework/containers/checkout/records';
import type { CategoryImpression } from '@/framework/containers/menu/records';
import type { ProductListRouteState } from '@/framework/containers/productList/routeState';
import { categoryFields, currencyOf, photoCount, productImage, type ReportedProduct } from '@/plugins/analytics/product';
import type { PromotionData } from '@/plugins/analytics/promotions';
import { baseUrl, searchUrl } from '@/plugins/analytics/state';
import {
  categoriesMapper,
  conditionalObjectSelector,
  getDiscount,
  getDiscountRate,
  objectSelector,
  splitUrl,
  stringifySafely,
  toNumber,
} from '@/plugins/analytics/values';
import { adjustMaps } from './trackEvent';

/** Writes onto the record itself, which is usually the store's: the app-analytics handler shares these fields. */
export const _getProductData = (product: ReportedProduct = {}) => {
  const paths = adjustMaps().product;
  return Object.assign(product, {
    productId: objectSelector(product, paths.id, stringifySafely(product.sku)),
    variant: objectSelector(product, paths.variant, ''),
    coupon: objectSelector(product, paths.coupon, ''),
    categories: categoriesMapper(product, paths.categoryTaxonomy),
    itemListId: conditionalObjectSelector(product, paths.itemListId, ''),
    itemListName: conditionalObjectSelector(product, paths.itemListName, ''),
  });
};

export const Product = (product: ReportedProduct = {}) => ({
  page: 'ProductDetail',
  productId: product.baseCode,
  productTitle: product.name,
  productImage: productImage(product),
  productPrice: product.price,
  productRetailPrice: product.retailPrice,
  productCategory: stringifySafely(product.category),
  productBrand: stringifySafely(product.brand),
  url: baseUrl() + splitUrl(product.url),
  quantity: product.quantity ?? 1,
  item_sku: product.sku,
  item_id: product.productId,
  item_name: stringifySafely(product.name),
  item_variant: stringifySafely(product.variant),
  item_brand: stringifySafely(product.brand),
  price: product.price ? toNumber(product.price) : product.price,
  coupon: product.coupon,
  number_of_photos: photoCount(product),
  discount: getDiscount(product.retailPrice, product.price),
  items_discount_rate: getDiscountRate(product.retailPrice, product.price),
  currency: currencyOf(product),
  item_list_id: stringifySafely(product.itemListId),
  item_list_name: stringifySafely(product.itemListName),
  ...categoryFields(product),
});

export const mappedProduct = (product?: ReportedProduct) => Product(_getProductData(product));

export const Products = ({ category, url }: ProductListRouteState) => ({
  page: 'Products',
  categoryId: category?.pk || '',
  productCategory: category?.name || '',
  url: baseUrl() + splitUrl(url),
});

export const Search = (searchText: unknown, { category, pagination }: ProductListRouteState) => ({
  searchKey: searchText,
  findedCount: pagination.totalCount,
  page: 'Search',
  productCategory: category?.name ?? '',
  url: searchUrl(searchText),
});

/** A JSON list of texts without the empty ones, with a backslash before each quote. */
export const joinValues = (list: readonly object[], path: string) => {
  const values = list.map((entry) => objectSelector(entry, path)).filter(Boolean);
  return JSON.stringify(values.map(String)).replaceAll('"', '\\"');
};

export const CompletedOrder = ({ number, amount, currency, items }: Order) => ({
  transactionId: number,
  amount,
  page: 'CheckoutSuccess',
  currencyUnit: currencyOf({ currency })?.toLowerCase(),
  categoryId: joinValues(items, 'attributes.categoryId'),
  category: joinValues(items, 'attributes.categoryName'),
  productId: joinValues(items, 'productId'),
  productPrices: joinValues(items, 'price'),
  quantity: joinValues(items, 'quantity'),
  pimSubtype: joinValues(items, 'attributes.categoryName'),
});

export const Promotion = (promotion: PromotionData) => ({
  creative_name: promotion.creativeName,
  creative_slot: promotion.creativeSlot,
  location_id: promotion.locationId,
  promotion_id: promotion.promotionId,
  promotion_name: promotion.promotionName,
  item_list_id: promotion.itemListId,
  item_list_name: promotion.itemListName,
});

/** The same for a main category and a sub-category. */
export const Category = ({ id, label }: CategoryImpression) => ({ category_name: stringifySafely(label), category_id: id });
