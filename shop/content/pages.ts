/*
 * Renders the home page, the flat pages and two pages made for the app, each from the request's
 * context. The first two kinds go through `page`; the video and the inline banner use `barePage`
 * and carry an empty, hidden header. Apart from the context, only `flatPage` takes input, namely
 * the record whose route was matched.
 */
import { PAGES } from '@/shop/catalogue/catalogue';
import { childrenOf } from '@/shop/catalogue/categories';
import { tiles } from '@/shop/catalogue/pages';
import type { Context } from '@/shop/http/context';
import { html, scriptValue } from '@/shop/pages/html';
import { barePage, page, SHOP_NAME } from '@/shop/pages/layout';
import { absolute, media } from '@/shop/values/address';
import { t } from '@/shop/values/text';
import type { FlatPage } from './flatPages';
import { banner } from './widgets/fields';

/**
 * Shows the first eight entries of `PAGES`, so the order of the catalogue decides what appears
 * here; a shorter catalogue simply gives fewer tiles.
 */
export const homePage = (context: Context) =>
  page(context, {
    title: SHOP_NAME,
    body: html`<h1>${t('Yeni Sezon', 'New Season')}</h1>
<nav class="links">${childrenOf().map(({ url, name }) => html`<a href="${url}">${name}</a>`)}</nav>
${tiles(PAGES.slice(0, 8))}
<a class="button hide-on-app" href="/phone">${t('Uygulamayı aç', 'Open the app')}</a>`,
  });

/**
 * The record is the second parameter because `pageRoutes` passes it after the context. `script`
 * stays undefined for pages that have none.
 */
export const flatPage = (context: Context, { title, body, script }: FlatPage) =>
  page(context, { title, body: html`<h1>${title}</h1>${body}`, script });

/**
 * Browsers commonly refuse to autoplay a film with sound, so `autoplay` depends on `muted`;
 * `playsinline` keeps iPhones from switching to full screen. The home page's video widget shows
 * the same poster.
 */
export const videoPage = (context: Context) =>
  barePage(context, {
    title: t('Kombin Önerileri', 'Outfit Ideas'),
    body: html`<header class="header" hidden></header>
<video class="film" src="${media('videos/outfits.mp4')}" poster="${banner('video-outfits')}" autoplay muted loop playsinline controls></video>`,
  });

/**
 * The app sets `map` and calls `init()`. There is a banner for the home page only. The page loads unasked at every start,
 * so a cut connection may leave it without the site's scripts: it needs no jQuery, and shows nothing without `shop`.
 */
export const inlineBannerPage = (context: Context) =>
  barePage(context, {
    title: SHOP_NAME,
    body: html`<header class="header" hidden></header>
<button type="button" class="inline-banner" hidden>${t('Size özel: elbiselerde sepette %20 indirim', 'Just for you: 20% off dresses')}</button>`,
    script: html`// Only an https address is a link to the app, also when this shop runs on plain http.
const deeplink = ${scriptValue(absolute('/kadin/elbise/'))}.replace('http:', 'https:');
const banner = document.querySelector('.inline-banner');
banner.addEventListener('click', () => shop.post({ deeplink }));
function init() {
  if (!window.shop || window.map?.p !== 'Home') return;
  banner.hidden = false;
  // The app hides the page until it hears of the banner, so its height can't be measured.
  shop.post({ isActive: 1, clientSize: 120 });
}`,
  });
