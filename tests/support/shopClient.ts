import { type IncomingHttpHeaders, type IncomingMessage, request } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { type Shop, startShop } from '@/shop/server';

type Values = Record<string, string | number | boolean>;

export interface Sending {
  json?: unknown;
  form?: Values;
  multipart?: Values;
  /** A body as it stands. */
  raw?: string;
  /** `undefined` leaves out a header that would be sent. */
  headers?: Record<string, string | undefined>;
}

export interface ShopResponse {
  status: number;
  headers: IncomingHttpHeaders;
  bytes: Buffer;
  text: string;
  /** The parsed JSON, if it is JSON. */
  body: ReturnType<typeof JSON.parse>;
}

const encode = ({ json, form, multipart, raw }: Sending): [type?: string, body?: string] => {
  const pairs = Object.entries(form ?? multipart ?? {}).map(([name, value]): [string, string] => [name, String(value)]);
  if (form) return ['application/x-www-form-urlencoded', String(new URLSearchParams(pairs))];
  if (multipart) {
    const parts = pairs.map(([name, value]) => `--part\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`);
    return ['multipart/form-data; boundary=part', `${parts.join('')}--part--\r\n`];
  }
  return json === undefined ? [undefined, raw] : ['application/json', JSON.stringify(json)];
};

/** Talks to a shop as the app does: keeps cookies and sends the token. Sends paths as they stand and follows no redirect. */
export const shopClient = (url: string) => {
  const cookies = new Map<string, string>();

  const send = async (method: string, path: string, sending: Sending = {}): Promise<ShopResponse> => {
    if (method !== 'GET' && !cookies.has('csrftoken')) await send('GET', '/csrf_token/');
    const [type, body] = encode(sending);
    const headers = Object.entries({
      'x-app-type': 'vorelt-mobile',
      'x-csrftoken': cookies.get('csrftoken'),
      'content-type': type,
      'content-length': body && Buffer.byteLength(body),
      cookie: [...cookies].map((pair) => pair.join('=')).join('; '),
      ...sending.headers,
    }).filter(([, value]) => value);
    const response = await new Promise<IncomingMessage>((resolve, reject) => {
      const options = { method, path: path.replace(url, '/'), headers: Object.fromEntries(headers) };
      request(url, options, resolve).on('error', reject).end(body);
    });

    for (const line of response.headers['set-cookie'] ?? []) {
      const [name = '', value = ''] = line.split(/[=;]/);
      cookies.set(name, value);
    }
    const bytes = await buffer(response);
    const text = bytes.toString();
    const isJson = text !== '' && response.headers['content-type'] === 'application/json';
    return {
      status: response.statusCode ?? 0,
      headers: response.headers,
      bytes,
      text,
      body: isJson ? JSON.parse(text) : undefined,
    };
  };

  return {
    cookies,
    send,
    get: (path: string, sending?: Sending) => send('GET', path, sending),
    post: (path: string, sending?: Sending) => send('POST', path, sending),
    /** As a web view asks; with `form`, as it posts one. */
    page: (path: string, form?: Values) =>
      send(form ? 'POST' : 'GET', path, { form, headers: { 'x-app-type': undefined, accept: 'text/html' } }),
  };
};

export type ShopClient = ReturnType<typeof shopClient>;

/** A shop for this test file; each test finds it as after the start, and a new client. */
export const openShop = (options?: Parameters<typeof startShop>[1]) => {
  const opened = {} as { shop: Shop; client: ShopClient };
  beforeAll(async () => {
    opened.shop = await startShop(0, options);
  });
  beforeEach(() => {
    opened.shop.reset();
    opened.client = shopClient(opened.shop.url);
  });
  afterAll(() => opened.shop.close());
  return opened;
};
