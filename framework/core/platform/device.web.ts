export const device: typeof import('./device').device = {
  name: 'android',
  sendsReferer: false,
  region: () => /-([A-Z]{2})\b/.exec(globalThis.navigator?.language ?? '')?.[1],
};
