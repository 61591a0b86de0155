/*
 * Checks that the shop's addresses, links, files and widgets fit together. Path lookups and
 * redirects come first, then a crawl that gathers links from the widgets, the menu and the card
 * list and requests them along with the pictures of PAGES. The rest looks at widget content, at
 * the script in the page heads and at the augmented pages.
 */
import { PAGES } from '@/shop/catalogue/catalogue';
import { FLAT_PAGES } from '@/shop/content/flatPages';
import { WIDGETS } from '@/shop/content/routes';
import { openShop, type ShopResponse } from '@/tests/support/shopClient';

type Json = ShopResponse['body'];

const opened = openShop();
const widget = async (slug: string) => (await opened.client.get(`/widgets/${slug}`)).body.attributes;

// An alias such as /elbiseler/ is answered with the address it stands for. An unknown path gives
// no record, hence undefined twice.
test.each([
  ['/kadin/elbise/', '/kadin/elbise/', 'category-detail'],
  ['/elbiseler/', '/kadin/elbise/', 'category-detail'],
  ['/plaj', '/plaj/', 'special-page-detail'],
  ['/cizgili-kirlent/', '/cizgili-kirlent/', 'product'],
  ['/hakkimizda/', '/hakkimizda/', 'flatpage'],
  ['/nowhere/', undefined, undefined],
])('the path %s is the page %s', async (path, address, kind) => {
  const [record] = (await opened.client.get(`/pretty_urls/?path=${path}`)).body.results;
  expect([record?.new_path, record?.viewname]).toEqual([address, kind]);
});

test.each([
  ['/pretty_urls/?path=/yaz/', 302, '/pretty_urls/?path=/yaz-koleksiyonu/'],
  ['/elbiseler/?format=json&page=1', 301, '/kadin/elbise/?format=json&page=1'],
])('%s leads on', async (path, status, location) =>
  expect(await opened.client.get(path)).toMatchObject({ status, headers: { location } }),
);

test('every link and file of the shop answers, but for the one lost picture, and no list is empty', async () => {
  const { client, shop } = opened;
  const sources = [...WIDGETS.map(({ slug }) => `/widgets/${slug}`), '/menus/generate/', '/payments/cards/product/5170'];
  const texts = await Promise.all(sources.map(async (path) => (await client.get(path)).text.replaceAll(shop.url, '/')));
  // The shop's own absolute links have been cut down to paths, so they are found as quoted text
  // starting with a slash, while full addresses of other hosts are passed over.
  const links = texts.flatMap((text) => text.match(/(?<=")\/[^"]*/g) ?? []);
  const broken = [];
  for (const path of new Set([...links, ...PAGES.flatMap(({ pictures }) => pictures.map(({ path }) => path))])) {
    const { status, body } = await client.get(path);
    // A redirect counts as broken too, as does a list without products.
    if (status !== 200 || body?.products?.length === 0) broken.push(path);
  }
  // Without this, an expression that matched nothing would go unnoticed, because the lost picture
  // comes from PAGES.
  expect(links.length).toBeGreaterThan(100);
  expect(broken).toEqual(['/media/products/lost.jpg']);
}, 60_000);

test('the home page has 14 widgets, of which one has been deleted', async () => {
  const slugs: string[] = (await widget('mobile-widgets-0/')).element.map(({ value }: Json) => value.widget_slug);
  expect(slugs).toHaveLength(14);
  expect(slugs.filter((slug) => !WIDGETS.some((one) => one.slug === slug))).toEqual(['Home', 'home-deleted']);
});

test('campaigns are current by the shop’s own clock', async () => {
  const { headers, body } = await opened.client.get('/widgets/mobile-campaigns-page');
  // The Date header carries the shop's clock, which need not agree with the clock of the test. Of
  // 9 campaigns one is over and one has not begun.
  const now = Date.parse(headers.date ?? '');
  const { campaigns } = body.attributes;
  expect(campaigns).toHaveLength(9);
  expect(campaigns.filter(({ value }: Json) => Date.parse(value.end_date) < now)).toHaveLength(1);
  expect(campaigns.filter(({ value }: Json) => Date.parse(value.start_date) > now)).toHaveLength(1);
});

test('widgets come in the session’s language', async () => {
  await opened.client.post('/setlang/', { form: { language: 'en-us' } });
  expect((await widget('faq')).faq[0].value).toMatchObject({
    category: 'Delivery',
    answer: '<p>Within 1 to 3 working days.</p>',
  });
});

test.each([
  ...['/', '/stores/', '/wisinline/', '/widgets/video-yaz-kombin/', '/kadin/', '/keten-yaz-kombini/', '/nowhere/'],
  ...FLAT_PAGES.map(({ url }) => url),
])('the page %s lets the app in', async (path) => {
  const { text, status } = await opened.client.page(path);
  expect(status).toBe(path === '/nowhere/' ? 404 : 200);
  // The script has to come before jQuery and the visible page. Outside a frame frameElement is
  // null and the call is skipped. The s flag lets the dots cross line ends.
  expect(text).toMatch(/<head><script>frameElement\?\.beforeContent\?\.\(window\)<\/script>.*jquery\.js.*<header/s);
});

test.each([
  ['KI-2440-TERRACOTTA', 200],
  ['KI-2440-SAGE', 404],
])('the augmented page of %s answers %i', async (sku, status) =>
  expect((await opened.client.page(`/__demo/outside/ar/${sku}.html`)).status).toBe(status),
);
