const LOCAL_HOSTS = [
  /^(localhost|.+\.localhost|.+\.local)$/,
  /^(127|10)(\.\d+){3}$/,
  /^(192\.168|172\.(1[6-9]|2\d|3[01]))(\.\d+){2}$/,
  /^\[(::1|f[cd][\da-f]{2}:.*)\]$/,
];

/** This machine or its local network. */
export const isLocalHost = (hostname: string) => LOCAL_HOSTS.some((host) => host.test(hostname));

/** Throws for a shop that the app must not be built for: over plain http, passwords would cross the internet in the clear. */
export const checkShopUrl = (url: string) => {
  const { protocol, hostname } = new URL(url);
  if (protocol === 'https:' || (protocol === 'http:' && isLocalHost(hostname))) return;
  throw new Error(
    `EXPO_PUBLIC_BASE_URL is ${url}. Use https: plain http is only for a shop on this machine or its local network.`,
  );
};
