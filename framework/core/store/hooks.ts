import { shallowEqual, useSelector } from 'react-redux';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Bound, ContainerKey, Dispatch, State } from './types';

/**
 * Selects single fields of the store. The component renders again only when one of them changes.
 * A whole slice is a new object after every action, so selecting one would render the screen each time.
 */
export const useFields = <Fields extends object>(pick: (state: State) => Fields) =>
  useSelector((state: State) => {
    const fields = pick(state);
    if (__DEV__ && Object.values(fields).some((field) => field instanceof Object && Object.values(state).includes(field))) {
      throw new Error('useFields got a whole slice. Pick its single fields instead.');
    }
    return fields;
  }, shallowEqual);

/** For what belongs to no container: `dispatch(openSnackBar({ text }))`. */
export const dispatch: Dispatch = (action: Json) => ServiceContainer.get('store').dispatch(action);

/** The state at this moment, for a handler that runs between renders or after an `await`. Components use `useFields`. */
export const storeState = (): State => ServiceContainer.get('store').getState();

const bound = new WeakMap<object, unknown>();

/** A container's actions, ready to call: `actionsOf('basket').fetchBasket()`. They stay the same functions. */
export const actionsOf = <K extends ContainerKey>(key: K): Bound<K> => {
  const { actions } = ServiceContainer.get('dataContainers')[key];
  if (!bound.has(actions)) {
    const ready = Object.entries(actions).filter(([, member]) => typeof member === 'function');
    bound.set(actions, Object.fromEntries(ready.map(([name, run]) => [name, (...args: unknown[]) => dispatch(run(...args))])));
  }
  return bound.get(actions) as Bound<K>;
};
