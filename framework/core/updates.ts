import { deviceStore } from './deviceStore';
import { bundleUpdates, type UpdateNote } from './platform/bundleUpdates';
import { systemDialog } from './platform/systemDialog';
import { ServiceContainer } from './serviceContainer';

let isSyncing = false;

export const CodepushStatus = {
  /** An update that the restart cuts off may count as failed, so the next start is told to try such ones too. */
  async restartApp() {
    if (isSyncing) await deviceStore.set('ignoreFailedUpdates', 'false');
    await bundleUpdates.restart();
  },
};

/** Marks this bundle as started, so that it isn't rolled back. */
export const { notifyAppReady } = bundleUpdates;

/** An update may be there before the start-up has chosen a language. */
const FIXED_WORDS = {
  UPDATE_MODAL_TITLE: 'Update available',
  UPDATE_MODAL_DESCRIPTION: 'An update is available. Would you like to install it?',
  UPDATE_MODAL_INSTALL_BUTTON: 'Install',
  UPDATE_MODAL_IGNORE_BUTTON: 'Ignore',
};

const word = (key: keyof typeof FIXED_WORDS) => {
  const language = ServiceContainer.get('language');
  return language ? ServiceContainer.get('staticTextMaps').app[key][language.key] : FIXED_WORDS[key];
};

const askForRestart = ({ description }: UpdateNote) => {
  const install = { text: word('UPDATE_MODAL_INSTALL_BUTTON'), onPress: () => void CodepushStatus.restartApp() };
  const ignore = { text: word('UPDATE_MODAL_IGNORE_BUTTON'), style: 'cancel' as const };
  systemDialog({
    title: word('UPDATE_MODAL_TITLE'),
    description: word('UPDATE_MODAL_DESCRIPTION'),
    buttons: description === 'forceUpdate' ? [install] : [install, ignore],
  });
};

/** Fetches a newer bundle, which runs from the next start on. The app never restarts unasked; only a mandatory update prompts. */
export const syncUpdates = async () => {
  const ignoreFailedUpdates = !(await deviceStore.get('ignoreFailedUpdates'));
  isSyncing = true;
  try {
    const checking = bundleUpdates.isOffered(ignoreFailedUpdates);
    void deviceStore.remove('ignoreFailedUpdates');
    const update = (await checking) ? await bundleUpdates.install() : undefined;
    if (update?.mandatory) askForRestart(update);
  } catch {
    // The next start looks again.
  } finally {
    isSyncing = false;
  }
};
