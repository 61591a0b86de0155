import { type ActionType, action, type Deferred } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';

/** The end of a form that failed its own check: nothing is sent, and the dispatch gives `false` like a failed request. */
export const refuseForm =
  (rejected: ActionType, validation: ValidationResult): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    dispatch(action(rejected, { error: { validation } }));
    return false;
  };
