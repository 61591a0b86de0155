/** A page is as new as its last loading. */
export const scriptUpdates: typeof import('./scriptUpdates').scriptUpdates = {
  isOffered: async () => false,
  install: async () => undefined,
  runningLabel: async () => undefined,
  notifyAppReady() {},
  restart: async () => globalThis.location?.reload(),
};
