import type { ReactNode } from 'react';
import { action, type Deferred } from '@/framework/core/store/types';

export const showModalView =
  (children: ReactNode): Deferred<void> =>
  (dispatch) =>
    dispatch(action('SHOW_MODAL_VIEW', { children }));

export const hideModalView = (): Deferred<void> => (dispatch) => dispatch(action('HIDE_MODAL_VIEW'));
