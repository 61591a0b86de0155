import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

let lastChange = Promise.resolve();

/** Changes run in order, so the last one asked for holds. A device that refuses one stays as it is. */
const change = (steps: () => Promise<void>) => {
  lastChange = lastChange.then(steps).catch(() => {});
};

export const screenOrientation = {
  lockLandscape: () => change(() => lockAsync(OrientationLock.LANDSCAPE)),
  lockPortrait: () =>
    change(async () => {
      await unlockAsync();
      await lockAsync(OrientationLock.PORTRAIT_UP);
    }),
};
