import { reportFault } from '@/framework/core/faults';
import type { Json } from '@/framework/core/http/request';
import { asksForTracking, Tracking } from './tracking';

export interface EventBinding {
  type: string;
  eventName: string;
}
/** One method for each event that a service cares about, and `init` if it has something to start. */
export type AnalyticsHandler = Record<string, (after: Json, before: Json, data: Json) => unknown>;

/** The app's own events. The shop's are raised by the containers. */
export const eventTypes: EventBinding[] = [
  { type: 'FETCH_PUSH_INTERACTION', eventName: 'pushInteraction' },
  { type: 'APP_ON_FOREGROUND', eventName: 'appOnForeground' },
  { type: 'APP_ON_BACKGROUND', eventName: 'appOnBackground' },
  { type: 'NAVIGATION_CHANGE', eventName: 'navigationChange' },
  { type: 'NOTIFICATION_OPENED', eventName: 'notificationOpened' },
  { type: 'HANDLE_URL_PARAMS', eventName: 'handleUrlParams' },
  { type: 'TAB_VIEW_CHANGE', eventName: 'tabViewChange' },
];

const subscribers = new Map<string, AnalyticsHandler[]>();

export const AnalyticsService = {
  subscribe(key: string, handler: AnalyticsHandler) {
    subscribers.set(key, [...(subscribers.get(key) ?? []), handler]);
  },

  init: () => AnalyticsService.publishToSubscribers('init'),

  /** Nobody waits for analytics, and its failures stay here. */
  async publish(type: string, after: unknown, before: unknown, data: unknown, bindings: EventBinding[]) {
    try {
      // Events wait for the shopper's decision; what follows from it is each handler's own matter.
      if (asksForTracking()) await Tracking.check();
    } catch {
      return;
    }
    for (const binding of [...eventTypes, ...bindings]) {
      if (binding.type === type) AnalyticsService.publishToSubscribers(binding.eventName, after, before, data);
    }
  },

  /** A handler that fails takes the event from no other. */
  publishToSubscribers(eventName: string, after?: unknown, before?: unknown, data?: unknown) {
    for (const handler of [...subscribers.values()].flat()) {
      (async () => handler[eventName]?.(after, before, data))().catch(reportFault);
    }
  },
};
