const listenTo = (type: string) => (listener: (link: string) => void) => {
  const hear = (event: Event) => {
    if (event instanceof CustomEvent && typeof event.detail === 'string') listener(event.detail);
  };
  window.addEventListener(type, hear);
  return () => window.removeEventListener(type, hear);
};

/** A page is started with "#link=<encoded link>"; what comes later is an event of the window with the link as `detail`. */
export const incomingLinks: typeof import('./incomingLinks').incomingLinks = {
  first: async () => new URLSearchParams(location.hash.slice(1)).get('link'),
  onLink: listenTo('app-link'),
  onPushClick: listenTo('app-push'),
};
