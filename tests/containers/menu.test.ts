import { retryLanguage, setLang } from '@/framework/core/actions/languageActions';
import { Language } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { openApp, until } from '@/tests/support/app';
import { takeFaults } from '@/tests/support/faults';

const app = openApp();
const categories = () => app.getState().menu.categories;

test("the shop's menu arrives as a flat list of three levels", async () => {
  expect(await actionsOf('menu').fetchMenu()).toBe(true);

  expect(app.shop.requests()).toMatchObject([{ method: 'GET', path: '/menus/generate/', query: 'depth_height=3&format=json' }]);
  expect(app.heard).toEqual(['FETCH_MENU_PENDING', 'FETCH_MENU_FULLFILLED']);
  const [women, dresses, midi] = categories();
  expect(women).toEqual({
    label: 'Kadın',
    level: 0,
    url: '/kadin/',
    parentPk: null,
    pk: expect.any(Number),
    id: 100,
    image: expect.stringMatching(/^http.*jpg$/),
    twin: expect.stringMatching(/^[tf]$/),
    extraData: {},
  });
  expect([dresses, midi]).toMatchObject([
    { label: 'Elbise', level: 1, parentPk: women?.pk },
    { level: 2, parentPk: dresses?.pk },
  ]);
});

test('the switch of the editors decides what shows; without one, being a category does', async () => {
  const menu = Object.entries({
    'switched on': { visible_on_mobile_app: { value: 't' } },
    'switched off': { visible_on_mobile_app: { value: 'f' }, category_id: 1 },
    'not the text t': { visible_on_mobile_app: { value: true }, category_id: 2 },
    category: { category_id: 3 },
    neither: {},
  }).map(([label, attributes]) => ({ label, extra_context: { attributes } }));
  app.shop.respond({ path: '/menus/', body: { menu } });
  await actionsOf('menu').fetchMenu();

  expect(categories().map(({ label }) => label)).toEqual(['switched on', 'category']);
});

test.each([
  ['a failure of the shop', { status: 500 }],
  ['an answer that is no menu', { status: 200, body: { menu: 7 } }],
])('%s keeps the categories held', async (_, failure) => {
  await actionsOf('menu').fetchMenu();
  const held = categories();
  app.shop.fail({ path: '/menus/', ...failure });

  expect(await actionsOf('menu').fetchMenu()).toBe(false);
  expect(app.getState().menu).toMatchObject({ pending: false, categories: held, error: { message: expect.any(String) } });
  expect(takeFaults()).toHaveLength('body' in failure ? 1 : 0);
});

test('a change of language that the shop missed is made up for, and no late response brings the old words back', async () => {
  const [turkish, english] = Language.getAll();
  if (!turkish || !english) throw new Error('Two languages are needed');
  await dispatch(setLang(turkish));
  const deliver = await app.holding('/menus/', actionsOf('menu').fetchMenu);
  ServiceContainer.add('language', english);
  app.shop.fail({ path: '/setlang/', drop: true, times: 2 });
  await dispatch(setLang(english));
  await dispatch(retryLanguage());
  await app.forget();

  await dispatch(retryLanguage());
  await until(() => !app.getState().menu.pending && !app.getState().widgets.pending);
  expect(await deliver()).toBe(false);
  expect(categories()[0]?.label).toBe('Women');
  expect(app.asked().slice(0, 4)).toEqual([
    'POST /setlang/',
    'GET /',
    'GET /menus/generate/?depth_height=3&format=json',
    'GET /widgets/mobile-widgets-0/',
  ]);

  await app.forget();
  await dispatch(retryLanguage());
  expect(app.shop.requests()).toEqual([]);
});

test('analytics hears once of a category that is looked at', async () => {
  const seen = { label: 'Kadın', id: 10, type: 'mainCategory' } as const;
  actionsOf('menu').categoryImpression(seen);

  expect(await app.raised()).toEqual([{ event: 'categoryImpression', data: seen }]);
});
