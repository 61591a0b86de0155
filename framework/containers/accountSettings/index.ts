import { type ContainerError, NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { container } from '@/framework/core/container/container';
import { AccountSettingsActions } from './actions';

const state = { error: NO_ERROR as ContainerError, pending: false, userAnonymized: false };

/** The end of a membership: the shop deletes the shopper's personal data. Signing out afterwards is the screen's part. */
export const accountSettings = container({
  state,
  actions: AccountSettingsActions,
  personal: true,
  steps: {
    ANONYMIZE_USER_PENDING: { set: { ...state, pending: true } },
    ANONYMIZE_USER_FULFILLED: { raises: 'anonymizeUser', set: { ...state, userAnonymized: true } },
    ANONYMIZE_USER_REJECTED: { set: ({ error }) => ({ ...state, error }) },
    RESET_USER_ANONYMIZATION: { set: state },
  },
});
