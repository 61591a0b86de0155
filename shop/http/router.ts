import type { Context } from './context';

/** Gives data (200), a page (200) or a `Reply`; throws a `Refusal`. */
export type Handler = (context: Context) => object | Promise<object>;

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** In a path `:name` stands for one segment and `*name` for all the rest. */
export type Routes = Record<`${Method} /${string}`, Handler>;

/** A route for each page, at its own address. */
export const pageRoutes = <Page extends { url: string }>(
  pages: Page[],
  answer: (context: Context, page: Page) => object,
): Routes => Object.fromEntries(pages.map((page) => [`GET ${page.url}`, (context: Context) => answer(context, page)]));

export interface Match {
  handlers: Map<string, Handler>;
  params: Record<string, string>;
}

const withoutFinalSlash = (path: string) => path.replace(/\/$/, '');

const patternOf = (path: string) => new RegExp(`^${path.replace(/:(\w+)/g, '(?<$1>[^/]+)').replace(/\*(\w+)/, '(?<$1>.+)')}$`);

const decoded = (params: Record<string, string>) => {
  try {
    return Object.fromEntries(Object.entries(params).map(([name, value]) => [name, decodeURIComponent(value)]));
  } catch {
    return {};
  }
};

/** Finds what is offered at a path. A path that is spelt out wins over one with parameters. */
export const createRouter = (tables: Routes[]) => {
  const byPath = new Map<string, Match['handlers']>();
  for (const [route, handler] of tables.flatMap((table) => Object.entries(table))) {
    const [method = '', path = ''] = withoutFinalSlash(route).split(' ');
    const handlers = byPath.get(path) ?? new Map<string, Handler>();
    if (handlers.has(method)) throw new Error(`Two routes for ${route}`);
    byPath.set(path, handlers.set(method, handler));
  }
  const patterns = [...byPath].flatMap(([path, handlers]) => (/[:*]/.test(path) ? [{ pattern: patternOf(path), handlers }] : []));

  return (asked: string): Match | undefined => {
    const path = withoutFinalSlash(asked);
    const handlers = byPath.get(path);
    if (handlers) return { handlers, params: {} };
    const match = patterns.find(({ pattern }) => pattern.test(path));
    return match && { handlers: match.handlers, params: decoded(match.pattern.exec(path)?.groups ?? {}) };
  };
};
