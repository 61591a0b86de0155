import { createNavigationContainerRef, StackActions } from '@react-navigation/core';
import type { AllRoutes, Destination } from './routes';

export const navigationRef = createNavigationContainerRef<AllRoutes>();

/** A route's name with the parameters that it takes. */
type Named = {
  [Name in keyof AllRoutes]: undefined extends AllRoutes[Name]
    ? [name: Name, params?: AllRoutes[Name]]
    : [name: Name, params: AllRoutes[Name]];
}[keyof AllRoutes];

const isReadyRef = { current: false };
let listeners: { type: 'onReady'; method: () => void }[] = [];

/** An action that is dispatched before the navigator is ready is dropped, not queued. */
const send = (action: { type: string; payload?: object }) => {
  if (isReadyRef.current && navigationRef.isReady()) navigationRef.dispatch(action);
};

/** Navigation for code outside the screens. A name that no navigator knows changes nothing. */
export const NavigationService = {
  navigationRef,
  isReadyRef,
  setIsReady(ready: boolean) {
    isReadyRef.current = ready;
  },

  /** By a name that the compiler checks, or by a destination that a link or the shop's content names. */
  navigate(...[target, params]: Named | [destination: Destination]) {
    send({ type: 'NAVIGATE', payload: typeof target === 'string' ? { name: target, params } : target });
  },
  replace(...[target, params]: Named | [destination: Destination]) {
    send(typeof target === 'string' ? StackActions.replace(target, params) : StackActions.replace(target.name, target.params));
  },
  navigationReset: (routes: { name: keyof AllRoutes; state?: { routes: Destination[] } }[] = []) =>
    send({ type: 'RESET', payload: { index: 0, routes } }),

  /** Waits until the start-up screen has given way. */
  addListener: (type: 'onReady', method: () => void) => listeners.push({ type, method }),
  navigationOnReady() {
    for (const { method } of [...listeners]) method();
    listeners = [];
  },
};

/** Ends a flow: all screens close, and the home tab shows. */
export const goHome = () => NavigationService.navigationReset([{ name: 'App' }]);
