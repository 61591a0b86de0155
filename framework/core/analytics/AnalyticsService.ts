import { reportFault } from '@/framework/core/faults';
import type { State } from '@/framework/core/store/types';
import type { AnalyticsHandler, EventName } from './events';
import { asksForTracking, Tracking } from './tracking';

export interface EventBinding {
  type: string;
  eventName: string;
}

/** The app's own events. The shop's are raised by the containers. */
export const eventTypes = [
  { type: 'FETCH_PUSH_INTERACTION', eventName: 'pushInteraction' },
  { type: 'APP_ON_FOREGROUND', eventName: 'appOnForeground' },
  { type: 'APP_ON_BACKGROUND', eventName: 'appOnBackground' },
  { type: 'NAVIGATION_CHANGE', eventName: 'navigationChange' },
  { type: 'NOTIFICATION_OPENED', eventName: 'notificationOpened' },
  { type: 'HANDLE_URL_PARAMS', eventName: 'handleUrlParams' },
  { type: 'TAB_VIEW_CHANGE', eventName: 'tabViewChange' },
] as const;

/** When the link service starts the tabs are on the screen, but on a slow phone the home page is still loading. */
const HOME_PAGE_HEAD_START_MS = 2000;

const subscribers = new Map<string, AnalyticsHandler[]>();
const handlers = () => [...subscribers.values()].flat();

let hasInitialised = false;
let isStartingUp = true;
const waitingTasks: (() => unknown)[] = [];

/** A task that fails holds up no other. */
const run = (task: () => unknown) => void (async () => task())().catch(reportFault);

const endStartUp = () => {
  isStartingUp = false;
  for (const task of waitingTasks.splice(0)) run(task);
};

export const AnalyticsService = {
  subscribe(key: string, handler: AnalyticsHandler) {
    subscribers.set(key, [...(subscribers.get(key) ?? []), handler]);
  },

  /** Once for each run of the script, in which Android may mount the app several times. */
  init() {
    if (hasInitialised) return;
    hasInitialised = true;
    for (const handler of handlers()) run(() => handler.init?.());
  },

  /** Tasks run in the order in which they were given; once the start-up is over, at once. */
  afterStartUp(task: () => unknown) {
    if (isStartingUp) waitingTasks.push(task);
    else run(task);
  },

  /** Nobody awaits this, and it never rejects. */
  async publish(type: string, after: State, before: State, data: unknown, bindings: EventBinding[]) {
    if (isStartingUp && type === 'SHOULD_INITIALIZE_DEEPLINK_SERVICE') setTimeout(endStartUp, HOME_PAGE_HEAD_START_MS);
    // The system may end an app in the background, with its events unsent.
    if (type === 'APP_ON_BACKGROUND') endStartUp();
    try {
      // Events wait for the shopper's decision; what follows from it is each handler's own matter.
      if (asksForTracking()) await Tracking.check();
    } catch {
      return;
    }
    for (const binding of [...eventTypes, ...bindings]) {
      if (binding.type === type) AnalyticsService.publishToSubscribers(binding.eventName as EventName, after, before, data);
    }
  },

  publishToSubscribers(eventName: EventName, after: State, before: State, data?: unknown) {
    for (const handler of handlers()) {
      if ('loadEvents' in handler) AnalyticsService.afterStartUp(() => handler.loadEvents()[eventName]?.(after, before, data));
      else run(() => handler[eventName]?.(after, before, data));
    }
  },
};
