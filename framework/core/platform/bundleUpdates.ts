import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';

/** What the publisher says of an update. */
export interface UpdateNote {
  mandatory?: boolean;
  description?: string;
}

const noteOf = (manifest?: Updates.Manifest): UpdateNote =>
  (manifest && 'extra' in manifest && manifest.extra?.expoClient?.extra?.update) || {};

/** The service checks each update's signature against the build's certificate, and is off in a build without one. */
export const bundleUpdates = {
  async isOffered(ignoreFailedUpdates: boolean) {
    if (!Updates.isEnabled) return false;
    const { isAvailable, isRollBackToEmbedded, reason } = await Updates.checkForUpdateAsync();
    const failedBefore = reason === Updates.UpdateCheckResultNotAvailableReason.UPDATE_PREVIOUSLY_FAILED;
    return isAvailable || isRollBackToEmbedded || (failedBefore && !ignoreFailedUpdates);
  },

  /** Downloads the offered bundle for the next start. Resolves to undefined if there was none after all. */
  async install() {
    const { isNew, isRollBackToEmbedded, manifest } = await Updates.fetchUpdateAsync();
    return isNew || isRollBackToEmbedded ? noteOf(manifest) : undefined;
  },

  /** Names the downloaded update that is running; undefined for the bundle that came with the app. */
  runningLabel: async () => (Updates.isEmbeddedLaunch ? undefined : (Updates.updateId ?? undefined)),

  /** This service needs no signal: it keeps a bundle once that has rendered. */
  notifyAppReady() {},

  restart: () => (Updates.isEnabled ? Updates.reloadAsync() : reloadAppAsync()),
};
