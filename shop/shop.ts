import type { IncomingMessage, ServerResponse } from 'node:http';
import { createControls, traffic } from './controls/controls';
import { controlRoutes } from './controls/routes';
import type { Failure } from './controls/traffic';
import { readBody } from './http/body';
import { createContext } from './http/context';
import { dispatch } from './http/dispatch';
import { failure as errorReply } from './http/errors';
import { originHeaders } from './http/origins';
import { Reply, written } from './http/reply';
import { createRouter, type Routes } from './http/router';
import { targetOf } from './http/target';
import { viewerCountry } from './http/viewerCountry';
import { trusted } from './pages/html';
import { routes } from './routes';
import { Visit } from './session/visit';

export interface ShopOptions {
  /** Other origins that may call the shop and show its pages in a frame. */
  allowedOrigins?: string[];
  moreRoutes?: Routes[];
}

/** Not the shop's own traffic: no session, no token, not in the list of requests, never delayed or failed. */
const ASIDE = /^\/(__demo|app|gallery|static|phone|favicon\.ico)(\/|$)/;
/** Pictures come as from a host of their own, which sets no cookies. */
const MEDIA = /^\/media\//;

const arrangedReply = ({ status = 500, body = errorReply(500).body }: Failure) =>
  new Reply(status, typeof body === 'string' ? trusted(body) : body);

export const createShop = ({
  allowedOrigins = process.env.ALLOWED_ORIGINS?.match(/[^\s,]+/g) ?? [],
  moreRoutes = [],
}: ShopOptions = {}) => {
  const { controls, currentRun } = createControls();
  const findRoute = createRouter([...routes, ...moreRoutes, controlRoutes(controls)]);

  const exchange = async (request: IncomingMessage, response: ServerResponse) => {
    const { headers } = request;
    const target = targetOf(request);
    const body = await readBody(request);
    const run = currentRun();
    const isAside = ASIDE.test(target.path);
    const watched = isAside ? undefined : traffic(run).receive(target, headers, body);

    const match = findRoute(target.path);
    const visit = new Visit(run, headers);
    const context = createContext({ run, target, headers, params: match?.params ?? {}, body, visit, allowedOrigins });
    const isForged = !isAside && !['GET', 'HEAD'].includes(target.method) && !visit.hasToken(body);
    const failure = watched?.failure;
    const reply = failure && !failure.isCarriedOut ? arrangedReply(failure) : await dispatch(context, match, isForged);
    const answer = written(reply, context);
    const hasSession = !isAside && !MEDIA.test(target.path) && target.method !== 'OPTIONS';
    const cookies = hasSession ? visit.close(target.origin.startsWith('https:')) : [];

    await watched?.due;
    if (failure?.drop) return void response.destroy();
    if (watched) watched.entry.status = answer.status;
    response.writeHead(answer.status, {
      ...answer.headers,
      ...originHeaders(headers.origin, allowedOrigins),
      'cloudfront-viewer-country': viewerCountry(headers['accept-language']),
      'set-cookie': cookies,
    });
    response.end(answer.body);
  };

  /** Answers every request, unknown addresses with 404. */
  const serve = (request: IncomingMessage, response: ServerResponse) =>
    exchange(request, response).catch((error) => {
      if (request.complete) console.error(error);
      response.destroy();
    });

  return {
    ...controls,
    serve,
    /** For a development server that shares its address with the shop: it keeps `/` and all that the shop doesn't know. */
    async answer(request: IncomingMessage, response: ServerResponse) {
      const { path } = targetOf(request);
      if (path === '/' || !findRoute(path)) return false;
      await serve(request, response);
      return true;
    },
  };
};
