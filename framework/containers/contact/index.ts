import type { ContainerError } from '@/framework/containers/shared/ContainerError';
import { container } from '@/framework/core/container/container';
import { ContactActions } from './actions';
import { ContactMappers } from './mappers';
import type { ContactForm, ContactSubject } from './records';

const state = {
  error: {} as ContainerError<keyof ContactForm>,
  /** True from the start, until the subjects have come or failed. */
  pending: true,
  isSuccess: false,
  subjects: [] as ContactSubject[],
};

/** The form that writes to the customer service. Guests may use it too. */
export const contact = container({
  state,
  model: ContactMappers,
  actions: ContactActions,
  steps: {
    FETCH_CONTACT_SUBJECTS: {
      map: 'contactMapper',
      set: ({ data }) => ({ pending: false, isSuccess: false, subjects: data.subjects }),
    },
    CONTACT_PENDING: { set: { pending: true } },
    CONTACT_FULFILLED: { set: { pending: false, isSuccess: true, error: {} } },
    FETCH_CONTACT_REJECTED: { set: ({ error }) => ({ pending: false, isSuccess: false, error }) },
    SHOPPER_CHANGED: { set: { isSuccess: false, error: {} } },
  },
});
