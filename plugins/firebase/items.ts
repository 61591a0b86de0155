import { listPositionStore } from '@/framework/core/deviceStore';
import type { State } from '@/framework/core/store/types';
import { currencyOf, type ReportedProduct } from '@/plugins/analytics/product';
import { pageOf, shownList } from '@/plugins/analytics/state';
import {
  categoriesMapper,
  conditionalObjectSelector,
  objectSelector,
  stringifySafely,
  toNumber,
} from '@/plugins/analytics/values';
import { firebaseMaps } from './logEvent';
import { type Item, Product } from './payloads';

/** Writes onto the record itself, which is usually the store's: the attribution handler shares these fields. */
export const getProductData = (product: ReportedProduct, position: number | string = 0) => {
  const paths = firebaseMaps().product;
  const id = objectSelector(product, paths.id, '');
  const idSuffix = objectSelector(product, paths.idTaxonomy);
  return Object.assign(product, {
    productId: idSuffix ? `${id}_${idSuffix}` : id,
    variant: objectSelector(product, paths.variant, ''),
    categories: categoriesMapper(product, paths.categoryTaxonomy),
    itemListName: conditionalObjectSelector(product, paths.itemListName, ''),
    itemListId: conditionalObjectSelector(product, paths.itemListId, ''),
    index: Number.parseInt(String(position), 10) || 1,
  });
};

export const itemAt = (product: ReportedProduct, position?: number | string) => Product(getProductData(product, position));

/** From 1; 0 when the active list doesn't hold the product. */
export const positionInList = (state: State, { baseCode }: ReportedProduct) =>
  shownList(state).products.findIndex((listed) => listed.baseCode === baseCode) + 1;

const positionKey = (product: ReportedProduct) => stringifySafely(objectSelector(product, firebaseMaps().product.id));

export const storePosition = async (product: ReportedProduct, position: number) => {
  const key = positionKey(product);
  if (key) await listPositionStore.set(key, String(position));
};

/**
 * The item at the position that its product had in the list where it was found. Always asynchronous: the other handlers
 * read an order line's own `productId` during the same event, before this one replaces it.
 */
export const storedItem = async (product: ReportedProduct) => {
  const key = positionKey(product);
  return itemAt(product, await (key && listPositionStore.get(key)));
};

export const storedItems = (products: ReportedProduct[]) => Promise.all(products.map(storedItem));

export const childSku = (record: object) => {
  const path = firebaseMaps().product.childSku;
  return path ? { child_sku: objectSelector(record, path, '') } : {};
};

export const worthOf = (product: ReportedProduct) => ({ currency: currencyOf(product), value: toNumber(product.price) });

export const itemFields = ({ item_id, item_name }: Item, product: ReportedProduct) => ({
  item_id,
  item_name,
  price: toNumber(product.price),
});

/** Fields that an event repeats at its top level only where the settings ask for it. */
export const ifItemFieldsWanted = (fields: object) => (firebaseMaps().sendItemFields ? fields : {});

type Paths = string | readonly string[];
type ListRule = Paths | { disabledScreenList?: readonly string[]; static?: Record<string, unknown>; dynamic?: Paths };

const isPaths = (rule: ListRule): rule is Paths => typeof rule === 'string' || Array.isArray(rule);

export const integrationMapsSelector = (rule: ListRule, data: unknown, screen = '') => {
  if (isPaths(rule)) return conditionalObjectSelector(data, rule, '');
  if (rule.disabledScreenList?.includes(screen)) return '';
  return rule.static?.[screen] || conditionalObjectSelector(data, rule.dynamic ?? [], '');
};

export const listFields = (state: State, data: unknown) => {
  const { itemListId, itemListName } = firebaseMaps().selectItem;
  return {
    item_list_id: integrationMapsSelector(itemListId, data, pageOf(state)),
    item_list_name: integrationMapsSelector(itemListName, data, pageOf(state)),
  };
};
