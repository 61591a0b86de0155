/*
 * Ties the addresses of the catalogue to the functions that answer them. Fixed addresses such as
 * the menu and card payments come first, then one route for each list and each product page. Those
 * pages answer at one address in two forms: JSON where the context wants it, HTML otherwise.
 */
import type { Context } from '@/shop/http/context';
import { found } from '@/shop/http/errors';
import { wholeNumber } from '@/shop/http/fields';
import { pageRoutes, type Routes } from '@/shop/http/router';
import { PAGES, PRODUCTS, productByPk } from './catalogue';
import { particularsOf } from './data/particulars';
import { instalments } from './instalments';
import { listJson } from './listing';
import { CATEGORY_LISTS, SPECIAL_LISTS, WHOLE_CATALOGUE } from './lists';
import { menu } from './menu';
import { augmentedPage, listPage, productPage } from './pages';
import { productDetail } from './productDetail';
import { suggestions } from './search';
import { storeStock } from './storeStock';

/**
 * Several handlers share this way from the `pk` in the address to a product. `found` deals with a
 * pk that leads nowhere, so the handlers can use the result without a check.
 */
const namedProduct = ({ param }: Context) => found(productByPk(wholeNumber(param('pk'))));

/**
 * Without a depth the menu has 3 levels, and without a search text the suggestions get an empty
 * string, which has no words to match. The room view wants the whole file name, sku and ".html",
 * and the `augmented` flag as well.
 */
export const catalogueRoutes: Routes = {
  'GET /menus/generate/': ({ query }) => ({ menu: menu(wholeNumber(query.get('depth_height')) ?? 3) }),
  'GET /autocomplete/': ({ query }) => ({ groups: suggestions(query.get('search_text') ?? '') }),
  'GET /payments/cards/product/:pk': (context) => ({ results: instalments(namedProduct(context).price) }),
  'GET /retail_store_stock/:pk/': (context) => storeStock(namedProduct(context)),
  'GET /__demo/outside/ar/:file': (context) =>
    augmentedPage(
      context,
      found(PRODUCTS.find(({ sku, key }) => `${sku}.html` === context.param('file') && particularsOf(key).augmented)),
    ),

  ...pageRoutes([WHOLE_CATALOGUE, ...CATEGORY_LISTS, ...SPECIAL_LISTS], (context, list) =>
    context.wantsJson ? listJson(context.run, list, context.query) : listPage(context, list),
  ),
  ...pageRoutes(PAGES, (context, product) =>
    context.wantsJson ? productDetail(context.run, product, context.query) : productPage(context, product),
  ),
};
