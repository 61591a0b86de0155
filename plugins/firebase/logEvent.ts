import { isObject } from '@/framework/core/formatting';
import type { State } from '@/framework/core/store/types';
import { pageOf } from '@/plugins/analytics/state';
import { configOf } from '@/plugins/configOf';
import { appAnalyticsEventNames } from './eventNames';
import { firebaseSdk } from './sdk';

type Params = Record<string, unknown>;

export const firebaseConfig = () => configOf('vorelt-firebase-analytics-service');

/** The plug-in's own field paths and switches, not the shop's integration maps. */
export const firebaseMaps = () => firebaseConfig().analytics.integrationMaps;

export const screenPair = (state: State) => ({ screen_type: pageOf(state), page_type: pageOf(state) });

const filteredDynamicParams = (keys: string[], params: Params) =>
  Object.fromEntries(Object.entries(params).filter(([key]) => !keys.includes(key)));

/** Also inside `items`. Null stays: some parameters are sent as null on purpose. */
const withoutMissing = (params: Params): Params =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [
        key,
        Array.isArray(value) ? value.map((item) => (isObject(item) ? withoutMissing(item) : item)) : value,
      ]),
  );

export const logEvent = (event: keyof typeof appAnalyticsEventNames, params: Params = {}) => {
  const name = appAnalyticsEventNames[event];
  const { debug, analytics } = firebaseConfig();
  const unwantedKeys: Record<string, string[] | undefined> = analytics.eventParamsFilter;
  const sent = withoutMissing(filteredDynamicParams(unwantedKeys[name] ?? [], params));
  if (debug) console.log('[FirebaseAnalytics] called event =>', name, sent);
  return firebaseSdk.logEvent(name, sent);
};
