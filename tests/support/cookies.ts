import { client } from '@/framework/core/http/request';

/** Phones and browsers keep the shop's cookies; Node doesn't. */
export const keepCookies = () => {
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
