import type { CategoryImpression } from '@/framework/containers/menu/records';
import { categoryFields, type ReportedProduct } from '@/plugins/analytics/product';
import type { PromotionData } from '@/plugins/analytics/promotions';
import { userStatus } from '@/plugins/analytics/state';
import { getDiscount, objectSelector, stringifySafely, toNumber } from '@/plugins/analytics/values';
import { firebaseMaps } from './logEvent';

const customFields = (product: ReportedProduct) =>
  Object.fromEntries(
    Object.entries<string>(firebaseMaps().product.customAttribute).map(([key, path]) => [key, objectSelector(product, path)]),
  );

/** One entry of `items`, from a record that `getProductData` has prepared. */
export const Product = (product: ReportedProduct) => ({
  item_id: stringifySafely(product.productId),
  item_name: stringifySafely(product.name),
  item_variant: stringifySafely(product.variant),
  item_brand: stringifySafely(product.brand),
  price: toNumber(product.price) || undefined,
  item_list_name: stringifySafely(product.itemListName),
  item_list_id: stringifySafely(product.itemListId),
  index: product.index,
  coupon: stringifySafely(product.coupon),
  discount: getDiscount(product.retailPrice, product.price),
  quantity: product.quantity || 1,
  ...categoryFields(product),
  ...customFields(product),
});

export type Item = ReturnType<typeof Product>;

export const mergeDuplicateItems = (items: Item[]) => {
  const merged = new Map<string, Item>();
  for (const item of items) {
    const first = merged.get(item.item_id);
    merged.set(item.item_id, first ? { ...first, quantity: first.quantity + item.quantity } : item);
  }
  return [...merged.values()];
};

export const Search = ({ query, userId, searchType }: { query: string; userId: unknown; searchType: string }) => ({
  search_term: query,
  user_id: userId,
  user_status: userStatus(userId),
  search_type: searchType,
});

export const Promotion = (promotion: PromotionData) => ({
  promotion_id: String(promotion.promotionId ?? ''),
  promotion_name: promotion.promotionName,
  position: promotion.promotionPosition,
  creative_name: promotion.creativeName,
  creative_slot: promotion.creativeSlot,
  location_id: String(promotion.locationId ?? ''),
  item_list_id: promotion.itemListId,
  item_list_name: promotion.itemListName,
});

export const MainCategory = ({ id, label }: CategoryImpression, userId: unknown) => ({
  user_id: userId,
  user_status: userStatus(userId),
  category_name: stringifySafely(label),
  category_id: id,
});

export const SubCategory = ({ id, label, categoryLabel }: CategoryImpression, userId: unknown) => ({
  user_id: userId,
  user_status: userStatus(userId),
  sub_category_name: stringifySafely(label),
  category_name: stringifySafely(categoryLabel),
  category_id: id,
});
