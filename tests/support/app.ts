import { integrationMaps } from '@/config/integrationMaps';
import { projectConfig } from '@/config/project';
import { staticTextMaps } from '@/config/staticTextMaps';
import { closeSnackBarImmediately } from '@/framework/core/actions/snackBar';
import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { client, type Json, request } from '@/framework/core/http/request';
import { device } from '@/framework/core/platform/device';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { startServices } from '@/framework/core/startServices';
import { _createStore } from '@/framework/core/store/createStore';
import { dispatch } from '@/framework/core/store/hooks';
import type { State } from '@/framework/core/store/types';
import { startShop } from '@/shop/server';
import { dataContainers } from '@/src/containers';
import { themeConfigs } from '@/src/themes/themeConfigs';

interface OpenApp {
  shop: Awaited<ReturnType<typeof startShop>>;
  getState: () => State;
  /** Every action type that went through the store during this test. */
  heard: string[];
  /** Every event that analytics was told during this test, with the data as the shop sent them. */
  raised: { event: string; data: Json }[];
}

/** Phones and browsers keep the shop's cookies; Node doesn't. */
const keepCookies = () => {
  const jar = new Map<string, string>();
  const keep = (cookies: string[] = []) => {
    for (const cookie of cookies) jar.set(cookie.replace(/=.*/, ''), cookie.replace(/;.*/, ''));
  };
  const cookieHeader = () => [...jar.values()].join('; ');

  client.defaults.beforeRedirect = (next, { headers }) => {
    keep([headers['set-cookie'] ?? []].flat());
    next.headers.cookie = cookieHeader();
  };
  client.interceptors.request.use((description) => {
    if (description.withCredentials) description.headers.set('cookie', cookieHeader());
    return description;
  });
  client.interceptors.response.use(
    (response) => {
      if (response.config.withCredentials) keep(response.headers['set-cookie']);
      return response;
    },
    (error) => {
      keep(error.response?.headers['set-cookie']);
      throw error;
    },
  );
};

/** All of the app that renders nothing, in Turkish, in front of a shop of its own: one for each test file. */
export const openApp = () => {
  const app = { heard: [] as string[], raised: [] as OpenApp['raised'] } as OpenApp;
  beforeAll(async () => {
    app.shop = await startShop();
    keepCookies();
    // Node may name a referer, as a phone does.
    Object.assign(device, { sendsReferer: true });
    const urls = { ...integrationMaps.urls, BASE_URL: app.shop.url };
    startServices({
      projectConfig,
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
    const note = (event: string) => (_after: State, _before: State, data: Json) => app.raised.push({ event, data });
    AnalyticsService.subscribe('test', new Proxy({}, { get: (_, event: string) => note(event) }));
  });
  beforeEach(() => {
    app.heard.length = 0;
    app.raised.length = 0;
    app.shop.clearRequests();
  });
  // An open snack bar's timers would outlive the file.
  afterAll(() => dispatch(closeSnackBarImmediately(true)));
  afterAll(() => app.shop.close());
  return app;
};

/** Polls a condition, for work that returns no promise. */
export const until = async (isDone: () => unknown) => {
  const giveUp = Date.now() + 10_000;
  while (!isDone()) {
    if (Date.now() > giveUp) throw new Error(`Never came true: ${isDone}`);
    await new Promise((next) => setTimeout(next, 2));
  }
};
