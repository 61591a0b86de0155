import { html } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import type { Context } from './context';
import { failure, Refusal } from './errors';
import { Reply, redirect } from './reply';
import type { Match } from './router';

const asRefusal = (error: unknown) => {
  if (error instanceof Refusal) return error;
  console.error(error);
  return failure(500);
};

/** A browser that shows the answer gets a page, or the way to the sign-in; everybody else gets data. */
const refusalReply = (context: Context, { status, body }: Refusal) => {
  const { wantsJson, headers, path, search } = context;
  if (wantsJson || !headers.accept?.includes('text/html')) return new Reply(status, body);
  if (status === 401)
    return redirect(`/login/?next=${encodeURIComponent(search ? `${path}?${search}` : path).replaceAll('%2F', '/')}`);
  const messages = Object.values(body).flat();
  return new Reply(status, page(context, { title: String(status), body: messages.map((text) => html`<h1>${text}</h1>`) }));
};

/** Runs the route. Whatever goes wrong in it becomes an answer. */
export const dispatch = async (context: Context, match: Match | undefined, isForged: boolean) => {
  try {
    if (context.method === 'OPTIONS') return new Reply(204);
    if (!match) throw failure(404);
    const handler = match.handlers.get(context.method === 'HEAD' ? 'GET' : context.method);
    if (!handler) throw failure(405);
    if (isForged) throw failure(403);
    const result = await handler(context);
    return result instanceof Reply ? result : new Reply(200, result);
  } catch (error) {
    return refusalReply(context, asRefusal(error));
  }
};
