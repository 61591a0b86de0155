import { type ContainerError, NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { container } from '@/framework/core/container/container';
import { PasswordActions, type PasswordForm } from './actions';

const state = {
  /** The app's own messages lie under the names of its rules, the shop's under the names of the fields. */
  error: NO_ERROR as ContainerError<keyof PasswordForm>,
  pending: false,
  /** The shop's response, never what was typed. */
  password: {},
  isSuccess: false,
};

/** The change of the shopper's password. */
export const password = container({
  state,
  actions: PasswordActions,
  personal: true,
  steps: {
    PASSWORD_INITIAL_STATE: { set: state },
    SEND_PASSWORD_FORM_PENDING: { set: { pending: true, error: NO_ERROR } },
    SEND_PASSWORD_FORM: { set: ({ response }) => ({ pending: false, error: NO_ERROR, password: response, isSuccess: true }) },
    SEND_PASSWORD_FORM_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
  },
});
