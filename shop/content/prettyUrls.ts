/*
 * Tells a client which kind of page lies behind a path, and redirects moved and printed addresses.
 * `RECORDS` is built once from the lists, products and flat pages; a query is normalised, checked
 * for a short address and then matched against it. `MOVED` serves both purposes: it fills
 * `old_path` in the records and gives the web site its permanent redirects.
 */
import { PAGES } from '@/shop/catalogue/catalogue';
import { CATEGORY_LISTS, SPECIAL_LISTS } from '@/shop/catalogue/lists';
import { onePage } from '@/shop/http/paging';
import { redirect } from '@/shop/http/reply';
import { pageRoutes, type Routes } from '@/shop/http/router';
import { FLAT_PAGES } from './flatPages';

const MOVED = [
  { url: '/elbiseler/', to: '/kadin/elbise/' },
  { url: '/cicekli-elbise/', to: '/cicekli-v-yaka-elbise-cam-yesili/' },
];

/** As printed on leaflets. */
const SHORT = [{ url: '/yaz/', to: '/yaz-koleksiyonu/' }];

/**
 * A page that never moved has `old_path` null. As `find` stops at the first match, only one old
 * address per page can be listed.
 */
const RECORDS = Object.entries({
  'category-detail': CATEGORY_LISTS,
  'special-page-detail': SPECIAL_LISTS,
  product: PAGES,
  flatpage: FLAT_PAGES,
}).flatMap(([viewname, pages]) =>
  pages.map(({ url }) => ({ new_path: url, old_path: MOVED.find(({ to }) => to === url)?.url ?? null, viewname })),
);

export const prettyUrlRoutes: Routes = {
  'GET /pretty_urls/': ({ query }) => {
    // Adds the outer slashes and merges repeated ones: `kadin/elbise` and `/kadin/elbise/` both
    // become `/kadin/elbise/`, and a missing path becomes `/`.
    const path = `/${query.get('path') ?? ''}/`.replace(/\/+/g, '/');
    const short = SHORT.find(({ url }) => url === path);
    // Sends the client back here with the long path, so `/yaz/` is answered by the record of
    // `/yaz-koleksiyonu/`.
    if (short) return redirect(`/pretty_urls/?path=${short.to}`);
    // An old path finds the record of its new page; an unknown one gives an empty result rather
    // than an error.
    return onePage(RECORDS.filter(({ new_path, old_path }) => path === new_path || path === old_path));
  },
  ...pageRoutes([...MOVED, ...SHORT], ({ search }, { to }) => redirect(search ? `${to}?${search}` : to, 301)),
};
