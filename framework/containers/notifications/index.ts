import type { HeldProfile } from '@/framework/containers/profile/records';
import { type ContainerError, NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { container } from '@/framework/core/container/container';
import { NotificationsActions } from './actions';

export const notificationsState = { pending: true, error: NO_ERROR as ContainerError, profile: {} as HeldProfile };

/** Whether the shop may send the shopper e-mails and SMS. */
export const notifications = container({
  state: notificationsState,
  actions: NotificationsActions,
  personal: true,
  steps: {
    FETCH_NOTIFICATIONS_PENDING: { set: { pending: true, error: NO_ERROR } },
    // The profile container maps this step and takes it too: a load by either fills both slices.
    FETCH_PROFILE: { set: ({ data }) => ({ pending: false, error: NO_ERROR, profile: data }) },
    FETCH_NOTIFICATIONS_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
    COMMINUCATION_CHOICES: { raises: 'comminucationChoices' },
  },
});
