import { basket } from '@/config/staticTextMaps/basket';
import { orders } from '@/config/staticTextMaps/orders';

/** Which link opens which screen. */
export const deepLink = [
  { page: 'Basket', viewname: 'baskets/basket', verifyRequired: false, exact: true, params: { title: basket.PAGE_TITLE } },
  { page: 'ProductList', viewname: 'category-detail', verifyRequired: true },
  { page: 'ProductList', viewname: 'special-page-detail', verifyRequired: true },
  { page: 'ProductDetail', viewname: 'product', verifyRequired: true },
  {
    page: 'Orders',
    viewname: 'users/orders',
    verifyRequired: false,
    exact: false,
    authRequired: true,
    params: { title: orders.PAGE_TITLE },
  },
  { page: 'CollectionPublic', viewname: 'wishlists/user-collection/:slug', verifyRequired: false },
];
