import { plainStorage, type Storage, secretStorage } from './platform/storage';

/** Storage errors never block the start: a failed read is an absent key, a failed write is dropped. */
const forgiving = <Key extends string>(storage: Storage) => ({
  get: async (key: Key) => (await storage.getItem(key).catch(() => undefined)) ?? undefined,
  set: (key: Key, value: string) => storage.setItem(key, value).catch(() => {}),
  remove: (key: Key) => storage.removeItem(key).catch(() => {}),
});

type DeviceKey = 'language' | 'currency' | 'didAppLaunchBefore' | 'ignoreFailedUpdates' | 'initiaTabName';

/** Persistent storage on the device. */
export const deviceStore = forgiving<DeviceKey>(plainStorage);
export const secretStore = forgiving<'cookie'>(secretStorage);
/** For analytics: under a product's id, its position in the list where the shopper found it. */
export const listPositionStore = forgiving<string>(plainStorage);

/** Parses a stored JSON value. The caller must validate it; invalid JSON counts as absent. */
export const readKept = async (key: DeviceKey) => {
  try {
    return JSON.parse((await deviceStore.get(key)) ?? '');
  } catch {
    return undefined;
  }
};
