import type { Edition } from '@/framework/core/edition';
import type { Json } from '@/framework/core/http/request';
import type { State } from '@/framework/core/store/types';
import type { eventTypes } from './AnalyticsService';

type Containers = Edition['dataContainers'];
type RaisedBy<Step> = Step extends { raises: infer Names } ? (Names extends readonly (infer Name)[] ? Name : Names) : never;
type RaisedIn<Steps> = RaisedBy<Steps[keyof Steps]>;

/** Every event that a container or the app itself raises: a handler with a misspelt one doesn't compile. */
export type EventName =
  | NonNullable<{ [K in keyof Containers]: RaisedIn<NonNullable<Containers[K]['parts']['steps']>> }[keyof Containers]>
  | (typeof eventTypes)[number]['eventName'];

/** One method for each event that a service cares about. `data` is the action's, before any mapper. */
export type EventMethods = { [Event in EventName]?: (after: State, before: State, data: Json) => unknown };

interface Lifecycle {
  /** Called once, when the app mounts. */
  init?: () => unknown;
  remove?: () => unknown;
}

/** With `loadEvents`, the handler's events wait for the end of the start-up, so that neither its code nor its SDK delays it. */
export type AnalyticsHandler = Lifecycle & (EventMethods | { loadEvents: () => EventMethods });
