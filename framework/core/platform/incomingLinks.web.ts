/** A page is started with "#link=<encoded link>"; what comes later is the window's event "app-link" with the link as `detail`. */
export const incomingLinks: typeof import('./incomingLinks').incomingLinks = {
  first: async () => new URLSearchParams(location.hash.slice(1)).get('link'),
  onLink(listener) {
    const hear = (event: Event) => {
      if (event instanceof CustomEvent && typeof event.detail === 'string') listener(event.detail);
    };
    window.addEventListener('app-link', hear);
    return () => window.removeEventListener('app-link', hear);
  },
};
