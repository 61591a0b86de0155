import type { Deferred, DispatchPath } from '@/framework/core/store/types';

/** A step that nobody waits for: an action of this container, or another's by its path, where it needs no arguments. */
export const inBackground =
  (step: DispatchPath | Deferred<unknown>): Deferred<void> =>
  (dispatch, _getState, actionGetter) => {
    const next: unknown = typeof step === 'string' ? actionGetter(step) : step;
    void dispatch(next as Deferred<unknown>);
  };
