export const device: typeof import('./device').device = {
  name: 'android',
  sendsReferer: false,
  region: () => /-([A-Z]{2})\b/.exec(globalThis.navigator?.language ?? '')?.[1],
  locale: () => (globalThis.navigator?.language ?? '').replace('-', '_'),
  versions: () => ({ osVersion: 'web', platformVersion: 'web' }),
};
