import type { Page } from '@playwright/test';
import { staticTextMaps } from '@/config/staticTextMaps';
import type { Json } from '@/framework/core/http/request';
import type { Translation } from '@/framework/core/locale/Translation';
import type { Shop } from '@/shop/server';
import { checkoutPage } from './checkoutPage';

/** The app's screens from the checkout on, in one language. */
export const purchaseScreens = (page: Page, language: keyof Translation = 'tr') => {
  const { checkout, network, sidebar } = staticTextMaps;
  const button = (text: Translation) => page.getByRole('button', { name: text[language], exact: true });
  const webView = page.getByTitle(checkout.PAGE_TITLE[language]);
  return {
    webView,
    /** The shop's pages in the web view. */
    pages: checkoutPage(webView.contentFrame()),
    confirmed: page.getByRole('heading', { name: checkout.ACKNOWLEDGE_APPROVED[language] }),
    /** The rows of the ordered pieces. */
    pieces: page.getByRole('listitem'),
    invitation: page.getByRole('dialog', { name: checkout.ANONYMOUS_TITLE[language] }),
    back: button(sidebar.BACK),
    tryAgain: button(network.BUTTON),
    goToOrders: button(checkout.GO_TO_ORDERS),
    continueShopping: button(checkout.CONTINUE_SHOPPING),
  };
};

const dataOf = async ({ request }: Page, shop: Shop, path: string): Promise<Json> =>
  (await request.get(new URL(path, shop.url).href, { params: { format: 'json' } })).json();

/** The signed-in shopper's orders as the shop holds them, the newest first. */
export const ordersInShop = async (page: Page, shop: Shop): Promise<Json[]> =>
  (await dataOf(page, shop, '/users/orders/')).results;

/** The orders whose pages this browser has been led to: all that can be known of a guest's. */
export const ordersReached = async (page: Page, shop: Shop): Promise<Json[]> => {
  const paths = new Set(shop.requests({ path: '/orders/completed/' }).map(({ path }) => path));
  return Promise.all([...paths].map(async (path) => (await dataOf(page, shop, path)).order));
};
