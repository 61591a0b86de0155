import { texts } from '@/framework/core/locale/language';

/** Which link opens which screen. */
export interface DeepLinkEntry {
  page: string;
  /** The pattern of a path ("wishlists/:slug"), or with `verifyRequired` the shop's name for a kind of page. */
  viewname: string;
  /** Whether the shop has to be asked what the path is. An entry that doesn't say matches nothing. */
  verifyRequired?: boolean;
  /** With false the pattern is a regular expression, and may stand anywhere in the path. */
  exact?: boolean;
  authRequired?: boolean;
  params?: object;
}

/** For an edition that brings no table of its own. */
export const mapViewToPage = (): DeepLinkEntry[] => [
  {
    page: 'Basket',
    viewname: 'baskets/basket',
    verifyRequired: false,
    exact: true,
    params: { title: texts().basket.PAGE_TITLE },
  },
  { page: 'ProductList', viewname: 'category-detail', verifyRequired: true },
  { page: 'ProductList', viewname: 'special-page-detail', verifyRequired: true },
  { page: 'ProductDetail', viewname: 'product', verifyRequired: true },
  {
    page: 'Orders',
    viewname: 'users/orders',
    verifyRequired: false,
    exact: false,
    authRequired: true,
    params: { title: texts().orders.PAGE_TITLE },
  },
];
