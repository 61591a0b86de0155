import type { ReactNativeOptions, SeverityLevel } from '@sentry/react-native';

export type Level = SeverityLevel;

export interface CrashOptions extends Pick<ReactNativeOptions, 'beforeBreadcrumb' | 'beforeSend'> {
  sampleRate: number;
  dsn: string;
  logLevel: number;
  ignoreErrors: (string | RegExp)[];
  blacklistUrls: RegExp[];
  dist?: string;
  release?: string;
}

interface Scope {
  setExtras: (extras: Record<string, unknown>) => unknown;
}

// Without a DSN the package isn't linked, so it is required only when an operation is called.
const sdk = (): typeof import('@sentry/react-native') => require('@sentry/react-native');

export const sentrySdk = {
  /** Today's SDK has no log level, and another name for the denied addresses. */
  init: ({ logLevel: _logLevel, blacklistUrls, ...options }: CrashOptions) => sdk().init({ ...options, denyUrls: blacklistUrls }),
  setTags: (tags: Record<string, string | number>) => sdk().setTags(tags),
  setTag: (key: string, value: string) => sdk().setTag(key, value),
  withScope(report: (scope: Scope) => void) {
    sdk().withScope(report);
  },
  captureException(error: unknown) {
    sdk().captureException(error);
  },
  captureMessage(message: string, level: Level) {
    sdk().captureMessage(message, level);
  },
};
