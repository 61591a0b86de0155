import { integrationMaps } from '@/config/integrationMaps';
import { menus } from '@/config/menus';
import { projectConfig } from '@/config/project';
import { staticTextMaps } from '@/config/staticTextMaps';
import { closeSnackBarImmediately } from '@/framework/core/actions/snackBar';
import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { client, type Json, request } from '@/framework/core/http/request';
import { device } from '@/framework/core/platform/device';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { startServices } from '@/framework/core/startServices';
import { _createStore } from '@/framework/core/store/createStore';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { action, type State } from '@/framework/core/store/types';
import { type Shop, startShop } from '@/shop/server';
import { dataContainers } from '@/src/containers';
import { themeConfigs } from '@/src/themes/themeConfigs';
import { keepCookies } from './cookies';
import { AYSE, PASSWORD } from './shoppers';

interface OpenApp {
  shop: Shop;
  getState: () => State;
  /** Every action type that went through the store during this test. */
  heard: string[];
  /** The events published during this test, so far. */
  published: { event: string; data: Json }[];
}

let underWay = 0;
client.interceptors.request.use((description) => {
  underWay++;
  return description;
});
client.interceptors.response.use(
  (response) => {
    underWay--;
    return response;
  },
  (error) => {
    underWay--;
    throw error;
  },
);

/** Polls a condition, for work that returns no promise. */
export const until = async (isDone: () => unknown) => {
  const giveUp = Date.now() + 10_000;
  while (!isDone()) {
    if (Date.now() > giveUp) throw new Error(`Never came true: ${isDone}`);
    await new Promise((next) => setTimeout(next, 2));
  }
};

/** Waits for background requests: until none is in flight but those that the test holds back. */
export const settled = async (held = 0) => {
  await new Promise((next) => setTimeout(next));
  await until(() => underWay === held);
};

export const signIn = async (email = AYSE, held = 0) => {
  expect(await actionsOf('auth').login(email, PASSWORD)).toBe(true);
  await settled(held);
};

/** What a test does to the app, and asks of it. */
const stepsOf = (app: OpenApp) => {
  const raised = async () => {
    // They follow an action asynchronously, but before the next macrotask.
    await new Promise(setImmediate);
    return app.published;
  };
  /** Forgets the requests, actions and events so far. */
  const forget = async () => {
    await raised();
    app.heard.length = 0;
    app.published.length = 0;
    app.shop.clearRequests();
  };

  return {
    forget,
    /** Begins with a shop as new, and with this shopper or as a guest: `beforeEach(() => app.visit(AYSE))`. */
    async visit(email?: string) {
      await settled();
      app.shop.reset();
      dispatch(action('SHOPPER_CHANGED'));
      await actionsOf('auth').getCsrf();
      await actionsOf('auth').getCurrentUser();
      await settled();
      if (email) await signIn(email);
      await forget();
    },
    /** The requests so far whose paths begin so, each as "GET /list/?page=2". */
    asked: (path = '') =>
      app.shop.requests({ path }).map(({ method, path, query }) => `${method} ${path}${query && `?${query}`}`),
    lastRequest: (method: string, path: string) => app.shop.requests({ method, path }).at(-1),
    /** Lets the shop handle the request of `start` and holds its response back. The returned function delivers it. */
    async holding<Result>(path: string, start: () => Promise<Result>) {
      const release = app.shop.hold({ path });
      const before = app.shop.requests({ path }).length;
      const running = start();
      await until(() => app.shop.requests({ path }).length > before);
      return () => {
        release();
        return running;
      };
    },
    /** Every event that analytics was told during this test, with the data as the shop sent them. */
    raised,
    /** Their names. */
    events: async () => (await raised()).map(({ event }) => event),
    /** All that the app keeps and all that analytics was told, to be searched for what must not be in it. */
    everything: () => JSON.stringify([app.getState(), app.published]),
  };
};

/** All of the app that renders nothing, in Turkish, in front of a shop of its own: one for each test file. */
export const openApp = () => {
  const app = { heard: [] as string[], published: [] as OpenApp['published'] } as OpenApp;
  beforeAll(async () => {
    app.shop = await startShop();
    keepCookies();
    // Node may name a referer, as a phone does.
    Object.assign(device, { sendsReferer: true });
    const urls = { ...integrationMaps.urls, BASE_URL: app.shop.url };
    startServices({
      projectConfig,
      menus,
      themeConfigs,
      staticTextMaps,
      dataContainers,
      request,
      integrationMaps: { ...integrationMaps, urls },
    });
    ServiceContainer.add('language', staticTextMaps.languageConfig[0]);
    ServiceContainer.add('currency', integrationMaps.currencyConfig[0]);
    await request({ url: urls.CSRF });

    const listener = { reducer: (_: unknown, { type }: { type: string }) => app.heard.push(type) };
    app.getState = _createStore({ ...dataContainers, listener }).getState;
    const note = (event: string) => (_after: State, _before: State, data: Json) => app.published.push({ event, data });
    AnalyticsService.subscribe('test', new Proxy({}, { get: (_, event: string) => note(event) }));
  });
  beforeEach(() => {
    app.heard.length = 0;
    app.published.length = 0;
    app.shop.clearRequests();
  });
  // An open snack bar makes the next one wait, and its timers would outlive the file.
  afterEach(() => dispatch(closeSnackBarImmediately(true)));
  afterAll(() => app.shop.close());
  return Object.assign(app, stepsOf(app));
};
