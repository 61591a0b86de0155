import type { CategoryImpression } from '@/framework/containers/menu/records';
import type { Filter, Sorter } from '@/framework/containers/productList/query';
import type { EventName } from '@/framework/core/analytics/events';
import type { ParsedLink } from '@/framework/core/navigation/deepLink';
import type { State } from '@/framework/core/store/types';
import type { ReportedProduct } from './product';
import type { PromotionData, PromotionWidget } from './promotions';

/** The data of the events whose data a handler reads. */
export interface EventData {
  navigationChange: { currentPage?: string };
  handleUrlParams: ParsedLink;
  comminucationChoices: { call_allowed?: boolean; sms_allowed?: boolean; email_allowed?: boolean };

  searched: { searchText?: string; groups?: { suggestion_type?: string }[] };
  barcodeSearched: { searchText?: string };
  setSorter: Sorter[];
  selectItemImpression: { product: ReportedProduct; index?: number };
  viewedProductsOnPl: {
    visibleItems?: { item: ReportedProduct }[];
    route?: { params?: { searchKey?: string; filters?: Filter[] } };
  };
  categoryImpression: CategoryImpression;
  promotionView: PromotionWidget & PromotionData;
  promotionImpression: (PromotionData & { items?: unknown[] }) | undefined;

  onVariantChange: { variantType: string; variant: unknown };
  viewProductPhoto: { product?: ReportedProduct; index?: number };
  /** The photo's index, or a record with the product. */
  zoomProductPhoto: number | { product?: ReportedProduct } | undefined;
  /** `product` is the key of the product, from the shop's response. */
  addToFav: { product?: number; currentProduct?: ReportedProduct; screenName?: string };
  addToFavOnPd: { currentProduct?: ReportedProduct };
  addToFavOnBasket: { currentProduct?: ReportedProduct };
  removeFromFavOnPd: { product?: ReportedProduct };
  removeFromFavOnPl: { product?: ReportedProduct; screenName?: string };
  removeFromFavOnFl: { product?: ReportedProduct };

  addedToCart: { product: ReportedProduct; quantity: number };
}

/** Events that no container of this edition raises. A `raises` with one of these names is all that it takes. */
interface SpareEventData {
  barcodeButton: unknown;
  changePersonalInfo: unknown;
  chooseProfileOption: { option?: string };
  findStore: { city?: string; size?: string };
  notifyWhenInStock: { variant?: { label?: string } };
  promotionViewItem: PromotionData | undefined;
  qrPageLoad: unknown;
  selectBarImpression: { route?: { name?: string }; routeIndex?: number };
  selectFavouriteProduct: { product: ReportedProduct };
  selectHomePageCategory: { categoryId?: number | string; categoryName?: string };
  selectStoryImpression: { index?: number; title?: string };
}

type AllData = EventData & SpareEventData;

/** A part of a handler. Write `satisfies Events`: it types the arguments and refuses an unknown event. */
export type Events = {
  [Event in EventName | keyof SpareEventData]?: (
    after: State,
    before: State,
    data: Event extends keyof AllData ? AllData[Event] : unknown,
  ) => unknown;
};
