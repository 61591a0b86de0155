import { onFault } from '@/framework/core/faults';
import { isObject } from '@/framework/core/formatting';
import { bundleUpdates } from '@/framework/core/platform/bundleUpdates';
import { device } from '@/framework/core/platform/device';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { configOf } from '@/plugins/configOf';
import { beforeBreadcrumb, beforeSend } from './breadcrumbs';
import { type CrashOptions, type Level, sentrySdk } from './sdk';

const config = () => configOf('vorelt-sentry');

const escapeRegExp = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Bad connections and harmless repetitions: nothing that a developer could mend. */
const ignoredErrors = (cdnDomain: string) => [
  'Network Request Failed',
  'Network request failed',
  'Network Error',
  /Request failed with status code \d+/,
  'Another request for the same permission is already being handled',
  'Error: Failed to write manifest file.Error Domain=NSCocoaErrorDomain',
  'Error: Unable to resolve host',
  ...(cdnDomain ? [new RegExp(`Failed to connect to \\w+\\.${escapeRegExp(cdnDomain)}`)] : []),
  'Error: Another WebBrowser is already being presented.',
];

const optionsFor = (label?: string): CrashOptions => {
  const { android, version } = ServiceContainer.get('projectConfig');
  const { publicDsn, cdnDomain, deniedUrls } = config();
  return {
    sampleRate: 0.1,
    dsn: publicDsn,
    logLevel: 1,
    ignoreErrors: ignoredErrors(cdnDomain),
    blacklistUrls: deniedUrls.map((url: string) => new RegExp(escapeRegExp(url), 'i')),
    beforeBreadcrumb,
    beforeSend,
    ...(label && { dist: label, release: `${android.package}@${version}+codepush:${label}` }),
  };
};

/** Crash reports. The SDK catches uncaught errors by itself; those that the app catches come by `reportFault`. */
class Plugin {
  isInitialized = false;
  /** The action types whose rejection `onActionRejected` reports. */
  readonly includedErrors: Record<string, boolean> = {};

  get config() {
    return config();
  }

  init = async () => {
    if (this.isInitialized || !config().publicDsn) return;
    this.isInitialized = true;
    const started = this.startSdk();
    // The SDK drops what it is given before its start. A start that fails is reported by the caller.
    onFault((fault) => void started.then(() => this.captureException(fault)).catch(() => {}));
    await started;
  };

  captureException = (error: unknown, extras?: unknown) => {
    if (!this.isInitialized) return;
    sentrySdk.withScope((scope) => {
      if (isObject(extras)) scope.setExtras(extras);
      sentrySdk.captureException(error);
    });
  };

  captureMessage(message: string, level: Level = 'info') {
    if (config().publicDsn) sentrySdk.captureMessage(message, level);
  }

  setTag(key: string, value: string) {
    if (config().publicDsn) sentrySdk.setTag(key, value);
  }

  onActionRejected = ({ type, error }: { type: string; error?: unknown }) => {
    if (this.includedErrors[type]) this.captureException(new Error(type), { errorContent: error });
  };

  /** For a build that has switched the SDK's own handler off. Phones only. */
  _setGlobalErrorHandler() {
    const previous = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      if (isFatal) this.captureException(error);
      previous(error, isFatal);
    });
  }

  private async startSdk() {
    sentrySdk.init(optionsFor(await bundleUpdates.runningLabel().catch(() => undefined)));
    const { osVersion, platformVersion } = device.versions();
    sentrySdk.setTags({ ...config().tags, osVersion, platformVersion, errorHandlingVersion: '5' });
  }
}

export const VoreltSentry = new Plugin();
