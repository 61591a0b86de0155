import { applyMiddleware, combineReducers, legacy_createStore, type Middleware, type Reducer } from 'redux';
import { withExtraArgument } from 'redux-thunk';
import { AnalyticsService, type EventBinding } from '@/framework/core/analytics/AnalyticsService';
import type { BaseContainer } from '@/framework/core/container/BaseContainer';
import type { AnySteps } from '@/framework/core/container/container';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { notificationOpened, receivedPushInteraction } from './appEvents';
import { appSlices } from './appSlices';
import { perShopper } from './shopper';
import type { AppStore } from './types';

type Containers = Record<string, Partial<BaseContainer<Json, Json, Json, Json>>>;

/** Runs "basket.fetchBasket": the container's key, a dot, the action's name. */
const createActionGetter =
  (containers: Containers) =>
  (path: string, ...args: unknown[]) => {
    const [key = '', name = ''] = path.split('.');
    const found = containers[key]?.actions?.[name]?.(...args);
    if (found) return found;
    console.warn(`Action: ${name} is not found on path : ${path} `);
    return { type: 'INVALID ACTION' };
  };

/** The middleware that maps responses to records before the reducers see them, and publishes each action to analytics. */
const bindAndPublish = (containers: Containers): Middleware => {
  const mappers: Record<string, (data: unknown) => unknown> = {};
  const events: EventBinding[] = [];
  for (const { model, modelBinders, eventBinders } of Object.values(containers)) {
    for (const [type, mapper] of Object.entries(modelBinders?.defaultBinders ?? {}))
      mappers[type] = (data) => model[mapper](data);
    events.push(...(eventBinders?.defaultBinders ?? []));
  }
  return ({ getState }) =>
    (next) =>
    (action: Json) => {
      const before = getState();
      const mapper = mappers[action.type];
      next(mapper ? { ...action, data: mapper(action.data) } : action);
      void AnalyticsService.publish(action.type, getState(), before, action.data, events);
    };
};

/** The app's own slices keep their record when an action doesn't concern them. */
const keepingReducer =
  ({ state: initial, steps }: { state?: object; steps?: AnySteps }): Reducer =>
  (state = initial, action) => {
    const set = steps?.[action.type]?.set;
    return set ? { ...state, ...(typeof set === 'function' ? set(action, state) : set) } : state;
  };

export const getReducerMiddlewares = (containers: Containers) => {
  const reducers: Record<string, Reducer> = {};
  for (const [key, { reducer }] of Object.entries(containers)) if (reducer) reducers[key] = reducer as Reducer;
  for (const [key, slice] of Object.entries(appSlices)) reducers[key] = keepingReducer(slice);
  return {
    reducers,
    middlewares: [withExtraArgument(createActionGetter(containers)), bindAndPublish(containers)] as Middleware[],
  };
};

/** The app has one store: every call after the first gives the same one. */
export const _createStore = (containers: Containers): AppStore => {
  if (!ServiceContainer.has('store')) {
    const { reducers, middlewares } = getReducerMiddlewares(containers);
    const store = legacy_createStore(perShopper(combineReducers(reducers)), undefined, applyMiddleware(...middlewares));
    ServiceContainer.singleton('store', store as unknown as AppStore);
    ServiceContainer.singleton('action:app:pushInteraction', receivedPushInteraction);
    ServiceContainer.singleton('action:app:notificationOpened', notificationOpened);
  }
  return ServiceContainer.get('store');
};
