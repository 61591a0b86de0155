/*
 * Checks how the home page's widgets are listed, grouped and filled with content. `fetchWidgets`
 * loads the list and the content of the first few widgets, and `fetchInfinityWidgets` brings more
 * for one group at a time. `openHome` replaces the shop's list with a made-up one, and `filled`
 * and `asked` show which widgets got content and what was requested for it. The later tests let
 * pages and lists overlap, using held answers, to see that older ones don't disturb newer ones.
 */
import { lacksContent } from '@/framework/containers/widgets/records';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';

const app = openApp();
const slice = () => app.getState().widgets;
/**
 * Widgets without an id are kept in group 1, hence the default. A group that doesn't exist reads
 * as empty.
 */
const group = (key: string | number = 1) => slice().widgets[key] ?? [];
/**
 * Lists the slugs that have content, in the group's order; widgets still waiting or failed are
 * left out.
 */
const filled = (key?: string | number) => group(key).flatMap(({ widget_slug, widgetData }) => (widgetData ? [widget_slug] : []));
const asked = () => app.shop.requests().map(({ path }) => path.replace('/widgets/', ''));

const widget = (widget_slug: string, widget_id?: string | number, widget_type = 'text_banner') => ({
  value: { widget_slug, widget_id, widget_type },
});

/** A home page of one's own. Every slug that begins with "ok" has content; the shop knows no other. */
const openHome = async (element: (object | null)[]) => {
  app.shop.respond({ path: '/widgets/mobile-widgets-0/', body: { attributes: { element } } });
  await actionsOf('widgets').fetchWidgets();
};
const numbered = (prefix: string, count: number) => Array.from({ length: count }, (_, index) => `${prefix}${index + 1}`);

// The path is matched by its beginning, so this one answer serves 'ok1' as well as 'ok-new'. The
// count is set high enough to outlast the requests of these tests.
beforeAll(() => app.shop.respond({ path: '/widgets/ok', body: { attributes: {} }, times: 1000 }));

test("the shop's home page comes with the content of four widgets, and scrolling brings the rest", async () => {
  expect(await actionsOf('widgets').fetchWidgets()).toBe(true);

  expect(app.heard).toEqual(['FETCH_WIDGETS_PENDING', 'FETCH_WIDGETS_FULFILLED']);
  // One request for the list and four for content.
  expect(asked()).toHaveLength(5);
  expect(group().slice(0, 4)).toEqual(
    filled().map((slug) => ({
      widget_id: 1,
      widget_type: expect.any(String),
      widget_slug: slug,
      widgetData: expect.objectContaining({
        status: 200,
        data: expect.objectContaining({ slug, attributes: expect.any(Object) }),
      }),
    })),
  );

  // The call does the work and the body stays empty: each round loads a further page, until one
  // gives false.
  while (await actionsOf('widgets').fetchInfinityWidgets(1));
  // One widget of the shop has lost its content.
  expect(group().filter((one) => lacksContent(one))).toHaveLength(1);
  expect(slice()).toMatchObject({ pending: false, error: [] });
});

test('a web banner takes a place among the first four but has no content, and a widget of no type takes none', async () => {
  // The widget without a type is dropped and its content is not asked for. The banner uses up one
  // of the four places, so content arrives for ok1 to ok3, and ok4 waits for the next page.
  await openHome([widget('ok0', 1, ''), widget('Home', 1, 'wis_banner'), ...numbered('ok', 4).map((slug) => widget(slug))]);
  expect(filled()).toEqual(['ok1', 'ok2', 'ok3']);

  await actionsOf('widgets').fetchInfinityWidgets(1);
  app.heard.length = 0;
  // With nothing left to load the call gives false and dispatches no action.
  expect(await actionsOf('widgets').fetchInfinityWidgets(1)).toBe(false);
  expect(app.heard).toEqual([]);
  // Content requests run side by side, so the paths are sorted before they are compared.
  expect(asked().sort()).toEqual(['mobile-widgets-0/', ...numbered('ok', 4)]);
});

test('an element without a value costs only itself', async () => {
  await openHome([{ value: null }, null, widget('ok1')]);
  expect(filled()).toEqual(['ok1']);
  expect(group()).toHaveLength(1);
});

test('each group gets its own content, however small and wherever it stands', async () => {
  await openHome([
    ...numbered('ok-a', 5).map((slug) => widget(slug, 'women')),
    widget('ok-b', 2),
    widget('ok-c', '2'),
    widget('ok-d'),
  ]);
  // The ids 2 and '2' share a group, and the widget without an id goes to '1'. JavaScript lists
  // whole-number keys first, in ascending order, which puts 'women' last although it came first.
  expect(Object.keys(slice().widgets)).toEqual(['1', '2', 'women']);

  await actionsOf('widgets').fetchInfinityWidgets('2');
  // The four places of the first load went to 'women' and left its fifth widget without content.
  // Asking for group '2' fills both of its widgets and doesn't touch group 1.
  expect([filled(1), filled(2), filled('women')]).toEqual([[], ['ok-b', 'ok-c'], numbered('ok-a', 4)]);
});

test('widgets that failed hold up no others, and are tried again last', async () => {
  await openHome([...numbered('lost', 4), ...numbered('ok', 4)].map((slug) => widget(slug)));
  expect(app.heard).toEqual(['FETCH_WIDGETS_PENDING', ...Array(4).fill('FETCH_WIDGETS_REJECTED'), 'FETCH_WIDGETS_FULFILLED']);

  // The next page goes to ok1 to ok4, which have not been tried yet, before the four lost ones get
  // another turn.
  expect(await actionsOf('widgets').fetchInfinityWidgets(1)).toBe(true);
  expect(filled()).toEqual(numbered('ok', 4));

  app.shop.respond({ path: '/widgets/lost2', body: {} });
  // The result is false although 'lost2' has now arrived, since the other three fail again.
  expect(await actionsOf('widgets').fetchInfinityWidgets(1)).toBe(false);
  expect(filled()).toContain('lost2');
});

test("overlapping pages ask for nothing twice and keep each other's content", async () => {
  await openHome(numbered('ok', 9).map((slug) => widget(slug)));
  // With ok5 held, the first page is still open when the second call starts. The second must pass
  // over what is already on its way and take what remains, and the first, landing last, must not
  // wipe that out.
  const release = app.shop.hold({ path: '/widgets/ok5' });
  const slow = actionsOf('widgets').fetchInfinityWidgets(1);
  await actionsOf('widgets').fetchInfinityWidgets(1);
  release();
  await slow;

  expect(filled()).toEqual(numbered('ok', 9));
  // One list and nine contents; a larger number would mean that a widget was asked for twice.
  expect(asked()).toHaveLength(10);
});

test.each([
  ['page', () => actionsOf('widgets').fetchInfinityWidgets(1), 'ok5'],
  ['list', () => actionsOf('widgets').fetchWidgets(), 'mobile-widgets-0/'],
])("a late %s doesn't bring an older home page back", async (_, ask, slug) => {
  // Five widgets leave ok5 without content, so there is still a page to hold. The newer home page
  // is opened while the answer waits.
  await openHome(numbered('ok', 5).map((one) => widget(one)));
  const answer = await app.holding(`/widgets/${slug}`, ask);
  await openHome([widget('ok-new')]);

  // The overtaken action reports false and leaves the newer page alone.
  expect(await answer()).toBe(false);
  expect(filled()).toEqual(['ok-new']);
  expect(slice().pending).toBe(false);
});

// An answer with status 200 but no `element` list counts as a failure too, so it must set an error
// and not empty the page.
test.each([
  ['is unknown', { status: 404 }],
  ['has no widgets', { status: 200, body: { attributes: {} } }],
])('a list that %s leaves the home page as it was', async (_, failure) => {
  await openHome([widget('ok1')]);
  app.shop.fail({ path: '/widgets/other-home', ...failure });

  expect(await actionsOf('widgets').fetchWidgets('other-home')).toBe(false);
  expect(slice()).toMatchObject({ pending: false, error: { message: expect.any(String) } });
  expect(filled()).toEqual(['ok1']);
});

test('content that fails for an overtaken list leaves the newer one pending', async () => {
  // `fail` serves here to deliver a one-time list whose single widget has no content. The second
  // `fetchWidgets` starts while that content is held, which makes the first list the older one.
  app.shop.fail({ path: '/widgets/mobile-widgets-0/', status: 200, body: { attributes: { element: [widget('unknown')] } } });
  const deliverContent = await app.holding('/widgets/unknown', () => actionsOf('widgets').fetchWidgets());
  const deliverList = await app.holding('/widgets/mobile-widgets-0/', () => actionsOf('widgets').fetchWidgets());

  expect(await deliverContent()).toBe(false);
  // The failure belongs to the overtaken list, so it neither ends the newer one's `pending` nor
  // leaves an error.
  expect(slice()).toMatchObject({ pending: true, error: [] });
  expect(await deliverList()).toBe(true);
  expect(slice().pending).toBe(false);
});
