type Port = typeof import('./storage');

export const plainStorage: Port['plainStorage'] = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
};

/** A page has no place for secrets, and needs none: the browser's cookie jar holds the session. */
export const secretStorage: Port['secretStorage'] = {
  getItem: async () => null,
  setItem: async () => {},
  removeItem: async () => {},
};
