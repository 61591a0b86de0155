import type { OutgoingHttpHeaders } from 'node:http';
import { Html } from '@/shop/pages/html';
import { type Reader, renderJson } from '@/shop/values/render';

/** An answer with a status or headers of its own. Its content is a page, bytes, data or nothing. */
export class Reply {
  constructor(
    readonly status: number,
    readonly content?: unknown,
    readonly headers: OutgoingHttpHeaders = {},
  ) {}
}

export const reply = (status: number, content?: object) => new Reply(status, content);

export const redirect = (location: string, status = 302) => new Reply(status, undefined, { location });

/** `next` if it is a path of the shop itself, else the home page. */
export const ownPath = (next: string | null) => (next && /^\/(?![/\\])[!-~]*$/.test(next) ? next : '/');

const encode = (content: unknown, reader: Reader): [type: string | undefined, body: Buffer | string] => {
  if (content === undefined) return [undefined, ''];
  if (Buffer.isBuffer(content)) return [undefined, content];
  if (content instanceof Html) return ['text/html; charset=utf-8', content.write(reader)];
  return ['application/json', renderJson(content, reader)];
};

/** The reply as it goes over the wire. */
export const written = ({ status, content, headers }: Reply, reader: Reader) => {
  const [type, body] = encode(content, reader);
  return {
    status,
    body,
    headers: {
      'cache-control': 'no-store',
      'x-content-type-options': 'nosniff',
      ...(type && { 'content-type': type }),
      ...(status !== 204 && { 'content-length': Buffer.byteLength(body) }),
      ...headers,
    },
  };
};
