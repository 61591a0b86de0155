import type { Store } from 'redux';
import type { Edition } from '@/framework/core/edition';
import type { AppState, appSlices } from './appSlices';

type Containers = Edition['dataContainers'];
export type ContainerKey = keyof Containers;
type Named<Types> = string extends Types ? never : Types & string;
type TypesOf<Parts extends { steps?: object }> = Named<keyof NonNullable<Parts['steps']>>;

/** One slice for each container that keeps something, and the app's own slices. */
export type State = { [K in Exclude<ContainerKey, keyof AppState>]: NonNullable<Containers[K]['parts']['state']> } & AppState;

/** Every action type there is: a misspelt one doesn't compile. */
export type ActionType =
  | { [K in ContainerKey]: TypesOf<Containers[K]['parts']> }[ContainerKey]
  | { [K in keyof AppState]: TypesOf<(typeof appSlices)[K]> }[keyof AppState];

export interface Action {
  type: ActionType;
  /** What the shop sent. Mapped for the slices, as it is for analytics. */
  data?: unknown;
  error?: unknown;
  /** Further fields of an action, for example the screen that it loaded for. */
  [field: string]: unknown;
}

/** "basket.fetchBasket": a container's key and one of its actions. */
export type DispatchPath = { [K in ContainerKey]: `${K}.${keyof Containers[K]['actions'] & string}` }[ContainerKey];

type ActionAt<P extends DispatchPath> = P extends `${infer K extends ContainerKey}.${infer A}`
  ? A extends keyof Containers[K]['actions']
    ? Containers[K]['actions'][A]
    : never
  : never;
type Arguments<F> = F extends (...args: infer A) => unknown ? A : never;
type Result<F> = F extends (...args: never) => infer R ? R : never;

/** Calls another container's action by its path. What comes back is still to be dispatched. */
export type ActionGetter = <P extends DispatchPath>(path: P, ...args: Arguments<ActionAt<P>>) => Result<ActionAt<P>>;

/** A thunk. Dispatching it returns its result. */
export type Deferred<R = Promise<void>> = (dispatch: Dispatch, getState: () => State, actionGetter: ActionGetter) => R;

export interface Dispatch {
  <R>(action: Deferred<R>): R;
  (action: Action): void;
}

export interface AppStore extends Omit<Store<State>, 'dispatch'> {
  dispatch: Dispatch;
}

/** A container's actions bound to the store: a thunk returns its own result. */
export type Bound<K extends ContainerKey> = {
  [Name in keyof Containers[K]['actions']]: (
    ...args: Arguments<Containers[K]['actions'][Name]>
  ) => Result<Containers[K]['actions'][Name]> extends Deferred<infer R> ? R : void;
};

/** One action as it goes through the store. */
export const action = (type: ActionType, payload?: Record<string, unknown>): Action => ({ type, ...payload });

declare module '@/framework/core/serviceContainer' {
  interface Services {
    store: AppStore;
  }
}
