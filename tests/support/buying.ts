import { request } from '@/framework/core/http/request';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { action } from '@/framework/core/store/types';
import { pageByKey, sizesOf } from '@/shop/catalogue/catalogue';
import { type openApp, until } from './app';

type App = ReturnType<typeof openApp>;

/** The product of one size of a page. */
export const article = (pageKey: string, size: string) => {
  const found = sizesOf(pageByKey(pageKey)).find((one) => one.size?.label.tr === size);
  if (!found) throw new Error(`"${pageKey}" has no size ${size}`);
  return { pk: found.pk };
};

/** The events published to analytics. They follow an action asynchronously, but before the next macrotask. */
export const raised = async (app: App) => {
  await new Promise(setImmediate);
  return app.raised;
};

export const events = async (app: App) => (await raised(app)).map(({ event }) => event);

/** Forgets the requests and events of the test's setup. */
export const forget = async (app: App) => {
  await raised(app);
  app.heard.length = 0;
  app.raised.length = 0;
  app.shop.clearRequests();
};

/** An untouched shop and a new visitor, signed in if an address is given, with nothing still on its way. */
export const visit = async (app: App, username?: string) => {
  app.shop.reset();
  actionsOf('auth').clearAuthState();
  dispatch(action('SHOPPER_CHANGED'));
  await request({ url: '/csrf_token/' });
  if (username) {
    await request({ method: 'POST', url: '/users/login/', data: { username, password: 'Shop.1234' } });
    await request({ url: '/csrf_token/' });
    actionsOf('auth').currentUserFulfilled((await request({ url: '/current_user/' })).data);
  }
  await forget(app);
};

/** Lets the shop handle the request of `start` and holds its response back. The returned function delivers it. */
export const delayed = async <Result>(app: App, path: string, start: () => Promise<Result>) => {
  const release = app.shop.hold({ path });
  const before = app.shop.requests({ path }).length;
  const running = start();
  await until(() => app.shop.requests({ path }).length > before);
  return () => {
    release();
    return running;
  };
};

/** The requests so far, each as "GET /list/?page=2". */
export const asked = (app: App) =>
  app.shop.requests().map(({ method, path, query }) => `${method} ${path}${query && `?${query}`}`);

/** The paths in a record, and in all that it holds, that have no value. */
export const emptyFields = (value: unknown, path = ''): string[] => {
  if (value === undefined || value === null || value === '') return [path];
  if (typeof value !== 'object') return [];
  const fields = Object.entries(value).flatMap(([key, inner]) =>
    emptyFields(inner, Array.isArray(value) ? path : `${path}${path && '.'}${key}`),
  );
  return [...new Set(fields)].sort();
};
