import { plainStorage, type Storage, secretStorage } from './platform/storage';

/** Nothing that is kept is worth a start that hangs: a failed read is an absent key, a failed write is dropped. */
const forgiving = <Key extends string>(storage: Storage) => ({
  get: async (key: Key) => (await storage.getItem(key).catch(() => undefined)) ?? undefined,
  set: (key: Key, value: string) => storage.setItem(key, value).catch(() => {}),
  remove: (key: Key) => storage.removeItem(key).catch(() => {}),
});

type DeviceKey = 'language' | 'currency' | 'didAppLaunchBefore' | 'ignoreFailedUpdates' | 'initiaTabName';

/** What the app remembers from one run to the next. */
export const deviceStore = forgiving<DeviceKey>(plainStorage);
export const secretStore = forgiving<'cookie'>(secretStorage);
/** For analytics: under a product's id, its position in the list where the shopper found it. */
export const listPositionStore = forgiving<string>(plainStorage);

/** A kept JSON text as a value. Anything may lie there, so the caller checks it; what isn't JSON counts as absent. */
export const readKept = async (key: DeviceKey) => {
  try {
    return JSON.parse((await deviceStore.get(key)) ?? '');
  } catch {
    return undefined;
  }
};
