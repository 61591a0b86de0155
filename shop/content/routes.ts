/*
 * Gathers the content routes and the widgets of five modules into one table, from which a single
 * route answers by slug. The film has a route of its own, as it is a page and not an entry in that
 * table.
 */
import { found } from '@/shop/http/errors';
import { pageRoutes, type Routes } from '@/shop/http/router';
import { FLAT_PAGES } from './flatPages';
import { flatPage, homePage, inlineBannerPage, videoPage } from './pages';
import { prettyUrlRoutes } from './prettyUrls';
import { campaignWidgets } from './widgets/campaigns';
import { homeWidgets } from './widgets/home';
import { landingWidgets } from './widgets/landings';
import { serviceWidgets } from './widgets/service';
import { specialPageWidgets } from './widgets/specialPages';

/**
 * The `pk` is the position, counted from 1, so inserting a widget renumbers those after it. If two
 * modules used the same slug, the later content would replace the earlier.
 */
export const WIDGETS = Object.entries({
  ...homeWidgets,
  ...landingWidgets,
  ...campaignWidgets,
  ...specialPageWidgets,
  ...serviceWidgets,
}).map(([slug, content], index) => ({ pk: index + 1, slug, content }));

export const contentRoutes: Routes = {
  'GET /': homePage,
  'GET /wisinline/': inlineBannerPage,
  'GET /widgets/video-yaz-kombin/': videoPage,
  'GET /widgets/:slug': ({ param, run }) => {
    const { pk, slug, content } = found(WIDGETS.find((widget) => widget.slug === param('slug')));
    // Content that depends on the run is computed at each request; the rest is a ready object,
    // built at load.
    return { pk, name: slug, slug, attributes: typeof content === 'function' ? content(run) : content };
  },
  ...pageRoutes(FLAT_PAGES, flatPage),
  ...prettyUrlRoutes,
};
