import type { IncomingMessage } from 'node:http';

/** What a request asks for. */
export interface Target {
  method: string;
  /** As sent, but beginning with exactly one slash. */
  path: string;
  /** As sent, without the "?". */
  search: string;
  query: URLSearchParams;
  origin: string;
}

export const targetOf = ({ method = 'GET', url = '/', headers, socket }: IncomingMessage): Target => {
  const [path = '', ...queries] = url.split('?');
  const host = /^[\w.:[\]-]+$/.test(headers.host ?? '') ? headers.host : `127.0.0.1:${socket.localPort}`;
  return {
    method,
    path: path.replace(/^\/*/, '/'),
    search: queries.join('?'),
    // Clients append "?format=json" also to addresses that have a query already.
    query: new URLSearchParams(queries.join('?').replace(/\?(?=format=json)/g, '&')),
    origin: `${headers['x-forwarded-proto'] === 'https' ? 'https' : 'http'}://${host}`,
  };
};
