type Port = typeof import('./screenOrientation');

/** Browsers grant the lock only to an installed or full-screen page, and some have none. A refusal is no failure. */
const lock = async (orientation: 'landscape' | 'portrait-primary') => {
  try {
    await screen.orientation.lock(orientation);
  } catch {}
};

export const screenOrientation: Port['screenOrientation'] = {
  lockLandscape: () => void lock('landscape'),
  lockPortrait: () => void lock('portrait-primary'),
};
