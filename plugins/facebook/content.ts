import type { ReportedProduct } from '@/plugins/analytics/product';
import { objectSelector, stringifySafely } from '@/plugins/analytics/values';

/** The category that all of the products share, if there is one. */
export const contentTypeMapper = (products: ReportedProduct[]) => {
  const categories = new Set(products.map((product) => stringifySafely(objectSelector(product, 'attributes.category'))));
  categories.delete('');
  return categories.size === 1 ? [...categories].join() : '';
};

export const contentIdMapper = (products: ReportedProduct[], path: string) =>
  JSON.stringify(products.map((product) => objectSelector(product, path) ?? ''));

export const contentMapper = (products: ReportedProduct[], path: string) =>
  JSON.stringify(products.map((product) => ({ id: objectSelector(product, path) ?? '', quantity: product.quantity })));

export const searchedGroups = (groups?: { suggestion_type?: string }[]) =>
  JSON.stringify((groups ?? []).map((group) => group?.suggestion_type));
