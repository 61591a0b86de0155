import type { AlertOptions } from '@/framework/core/store/appSlices';
import { action, type Deferred } from '@/framework/core/store/types';

/** Opens the phone's dialog. Its texts are shown as they are, so the caller translates them. */
export const showAlert =
  (options: AlertOptions): Deferred<void> =>
  (dispatch) =>
    dispatch(action('SHOW_ALERT', { options }));

/** Clears the alert slice. An open dialog stays until one of its buttons is pressed. */
export const hideAlert = (): Deferred<void> => (dispatch) => dispatch(action('HIDE_ALERT'));
