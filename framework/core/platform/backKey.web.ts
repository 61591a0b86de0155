const takers = new Set<() => void>();

// On the window and for "keyup": an open modal stops that event on its way, as it keeps a phone's back key to itself.
const onKeyUp = ({ key }: KeyboardEvent) => key === 'Escape' && [...takers].at(-1)?.();

/** The browser's back key is Escape. */
export const takeBackKey: typeof import('./backKey').takeBackKey = (onPress) => {
  takers.add(onPress);
  addEventListener('keyup', onKeyUp);
  return () => void takers.delete(onPress);
};
