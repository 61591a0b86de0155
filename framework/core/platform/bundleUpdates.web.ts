/** A browser gets the newest bundle with each page load. */
export const bundleUpdates: typeof import('./bundleUpdates').bundleUpdates = {
  isOffered: async () => false,
  install: async () => undefined,
  runningLabel: async () => undefined,
  notifyAppReady() {},
  restart: async () => globalThis.location?.reload(),
};
