import type { IncomingHttpHeaders } from 'node:http';
import type { Visit } from '@/shop/session/visit';
import type { Run } from '@/shop/state';
import { type Body, type BodyFormat, fieldsOf } from './body';
import { failure } from './errors';
import type { Target } from './target';

interface Parts {
  run: Run;
  target: Target;
  headers: IncomingHttpHeaders;
  params: Record<string, string>;
  body: Body;
  visit: Visit;
  allowedOrigins: string[];
}

export const createContext = ({ target, params, body, visit, ...given }: Parts) => ({
  ...given,
  ...target,
  /** Addresses that are page and data at once answer data when this is true. */
  wantsJson: target.query.getAll('format').includes('json') || 'x-app-type' in given.headers,
  /** The part of the path that the route calls `:name` or `*name`. */
  param: (name: string) => params[name] ?? '',
  fields: (...accepted: BodyFormat[]) => fieldsOf(body, accepted),
  get session() {
    return visit.session;
  },
  get language() {
    return visit.language();
  },
  issueToken: () => visit.issueToken(),
  signIn: (userPk: number) => visit.signIn(userPk),
  signOut: () => visit.signOut(),
  /** The key of the user; a guest is refused. */
  signedIn: () => {
    if (visit.session.userPk === null) throw failure(401);
    return visit.session.userPk;
  },
});

/** All that a route knows of a request. */
export type Context = ReturnType<typeof createContext>;
