const CHANGES = ['online', 'offline'];

export const reachability: typeof import('./reachability').reachability = {
  watch(listener) {
    const tell = () => listener(navigator.onLine);
    tell();
    for (const change of CHANGES) window.addEventListener(change, tell);
    return () => {
      for (const change of CHANGES) window.removeEventListener(change, tell);
    };
  },
  check: async () => navigator.onLine,
};
