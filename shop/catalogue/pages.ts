/*
 * Renders the catalogue as HTML: lists, product pages and the view that stands in for the room
 * display. The data comes from the same `filterList` and `choose` that the JSON answers use, so
 * both forms agree on what a query means. Small helpers for price, picture and tiles are shared by
 * the pages.
 */
import type { Context } from '@/shop/http/context';
import { pagePath } from '@/shop/http/paging';
import { html, trusted } from '@/shop/pages/html';
import { barePage, page } from '@/shop/pages/layout';
import { money } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import { textsOf } from './attributes';
import { coloursOf, membersOf, sizesOf } from './catalogue';
import { childrenOf } from './categories';
import { filterList } from './listing';
import { type List, WHOLE_CATALOGUE } from './lists';
import type { Product } from './product';
import { choose } from './productDetail';
import { inStock } from './stock';

/**
 * The old price is struck through only when the current one is really lower; at equal prices just
 * one is shown.
 */
const priceLine = ({ price, retailPrice }: Product) =>
  html`${price < retailPrice && html`<s class="muted">${money(retailPrice)}</s> `}<b>${money(price)}</b>`;

/**
 * A product without pictures gives `undefined` here, so no image is written.
 */
const picture = ({ pictures: [first] }: Product) => first && html`<img src="${first}" alt="" loading="lazy">`;

export const tiles = (products: Product[]) =>
  html`<ul class="tiles">${products.map((one) => html`<li><a href="${one.url}">${picture(one)}${one.name}<br>${priceLine(one)}</a></li>`)}</ul>`;

/**
 * Links to further pages appear only where there is one: none back from page 1, none onwards from
 * the last.
 */
export const listPage = (context: Context, list: List) => {
  const { number, pages, entries, total } = filterList(context.run, list, context.query);
  // A category's list links to its children and the whole catalogue to the top categories. Special
  // lists such as the summer one get no category links.
  const categories = list.category || list === WHOLE_CATALOGUE ? childrenOf(list.category) : [];
  return page(context, {
    title: list.name,
    body: html`<h1>${list.name} (${total})</h1>
<nav class="links">${categories.map(({ url, name }) => html`<a href="${url}">${name}</a>`)}</nav>
${tiles(entries)}
<nav class="links">
  ${number > 1 && html`<a href="${pagePath(context, number - 1)}">${t('Önceki sayfa', 'Previous page')}</a>`}
  ${number < pages && html`<a href="${pagePath(context, number + 1)}">${t('Sonraki sayfa', 'Next page')}</a>`}
</nav>`,
  });
};

/**
 * The address names a page, while the query may pick another colour or a size, so what is shown
 * can differ from what was opened. The size links write the same parameter, `sizeKey`, that
 * `choose` reads back.
 */
export const productPage = (context: Context, opened: Product) => {
  const { product } = choose(opened, context.query);
  // Three answers are possible: `true` shows no notice, `null` means that only stores sell it, and
  // `false` means sold out. Both of the last two are falsy, so the notice has to tell them apart
  // with `=== null`.
  const stock = inStock(context.run, product);
  // Leaves out sold-out sizes but keeps those that stores still sell.
  const sizes = sizesOf(product).filter((one) => inStock(context.run, one) !== false);
  return page(context, {
    title: product.name,
    body: html`<h1>${product.name}</h1>
${picture(product)}
<p>${priceLine(product)}</p>
${!stock && html`<p class="error">${stock === null ? t('Yalnızca mağazalarda', 'In stores only') : t('Tükendi', 'Sold out')}</p>`}
<nav class="links">${coloursOf(product).map(({ url, colour }) => colour && html`<a href="${url}">${colour.label}</a>`)}</nav>
<nav class="links">${sizes.map(({ url, sizeKey, size }) => html`<a href="${url}?${sizeKey}=${size?.value}">${size?.label}</a>`)}</nav>
${Object.values(textsOf(product)).map((text) => text && trusted(text))}
${tiles(membersOf(product))}`,
  });
};

/** Stands in for the outside host that shows a product in the shopper's room. */
export const augmentedPage = (context: Context, product: Product) =>
  barePage(context, {
    title: product.name,
    body: html`<main><h1>${product.name}</h1>${picture(product)}
<p>${t('Ürünü odanızda görmek için kameranızı zemine doğrultun.', 'Point your camera at the floor to see it in your room.')}</p></main>`,
  });
