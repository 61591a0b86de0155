const takers = new Set<() => void>();

// On the window and for "keyup": an open modal stops that event on its way, as it keeps a phone's back key to itself.
const onKeyUp = (event: KeyboardEvent) => {
  const newest = [...takers].at(-1);
  if (event.key !== 'Escape' || !newest) return;
  // Tells the navigation that the key has been handled.
  event.preventDefault();
  newest();
};

/** The browser's back key is Escape. */
export const takeBackKey: typeof import('./backKey').takeBackKey = (onPress) => {
  takers.add(onPress);
  addEventListener('keyup', onKeyUp);
  return () => void takers.delete(onPress);
};
