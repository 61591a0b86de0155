import { client } from '@/framework/core/http/request';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, until } from './app';
import { asked, delayed, forget } from './buying';
import { AYSE, PASSWORD } from './shoppers';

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

/** Waits for background requests: until none is in flight but those that the test holds back. */
export const settled = async (held = 0) => {
  await new Promise((next) => setTimeout(next));
  await until(() => underWay === held);
};

export const signIn = async (email = AYSE, held = 0) => {
  expect(await actionsOf('auth').login(email, PASSWORD)).toBe(true);
  await settled(held);
};

/** The app for tests of the account. Each begins with a shop as new, and with this shopper or as a guest. */
export const openAccount = (email?: string) => {
  const app = openApp();
  beforeEach(async () => {
    app.shop.reset();
    await actionsOf('auth').getCsrf();
    await actionsOf('auth').getCurrentUser();
    await settled();
    if (email) await signIn(email);
    await forget(app);
  });
  afterEach(() => settled());

  return Object.assign(app, {
    forget: () => forget(app),
    asked: (path = '') => asked(app).filter((request) => request.includes(` ${path}`)),
    holding: <Result>(path: string, start: () => Promise<Result>) => delayed(app, path, start),
    lastRequest: (method: string, path: string) => app.shop.requests({ method, path }).at(-1),
    events: () => app.raised.map(({ event }) => event),
    /** All that the app keeps and all that analytics was told, to be searched for what must not be in it. */
    everything: () => JSON.stringify([app.getState(), app.raised]),
  });
};

const filledPaths = (value: unknown, path: string): [string, boolean][] => {
  if (Array.isArray(value)) return value.flatMap((entry) => filledPaths(entry, path));
  if (value && typeof value === 'object') {
    return Object.entries(value).flatMap(([key, entry]) => filledPaths(entry, path ? `${path}.${key}` : key));
  }
  return [[path, value !== undefined && value !== null && value !== '']];
};

/** The fields that none of these records has a value for: a mapper that reads from the wrong place shows here. */
export const neverFilled = (records: unknown) => {
  const paths = filledPaths(records, '');
  const filled = paths.filter(([, hasValue]) => hasValue).map(([path]) => path);
  const isFilled = (path: string) => filled.some((other) => other === path || other.startsWith(`${path}.`));
  return [...new Set(paths.map(([path]) => path).filter((path) => !isFilled(path)))].sort();
};
