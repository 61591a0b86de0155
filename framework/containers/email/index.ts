import { type ContainerError, NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { container } from '@/framework/core/container/container';
import { EmailActions, type EmailForm } from './actions';

const state = {
  /** The app's own messages lie under the names of its rules, the shop's under the names of the fields. */
  error: NO_ERROR as ContainerError<keyof EmailForm>,
  pending: false,
  /** The shop's response, never what was typed. */
  email: {},
  isSuccess: false,
};

/** The change of the shopper's e-mail address. */
export const email = container({
  state,
  actions: EmailActions,
  personal: true,
  steps: {
    EMAIL_INITIAL_STATE: { set: state },
    SEND_EMAIL_FORM_PENDING: { set: { pending: true, error: NO_ERROR } },
    SEND_EMAIL_FORM: { set: ({ response }) => ({ pending: false, error: NO_ERROR, email: response, isSuccess: true }) },
    SEND_EMAIL_FORM_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
  },
});
