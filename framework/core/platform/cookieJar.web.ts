/** A page never sees "set-cookie", only the cookies that scripts may read, and it can't write those of another host. */
export const cookieJar: typeof import('./cookieJar').cookieJar = {
  showsAll: false,
  cookiesOf: (setCookie) => setCookie?.join(', ') ?? globalThis.document?.cookie,
  get: async (_address, name) => globalThis.document?.cookie.match(`(?:^|; )${name}=([^;]*)`)?.[1],
  put: async () => {},
  lendToPage: async () => {},
  copy: async () => {},
};
