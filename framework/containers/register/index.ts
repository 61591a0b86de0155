import type { ContainerError } from '@/framework/containers/shared/ContainerError';
import { container } from '@/framework/core/container/container';
import { RegisterActions } from './actions';
import type { SignUpForm } from './records';

const state = {
  error: {} as ContainerError<keyof SignUpForm>,
  pending: false,
  registerSuccesful: false,
  smsVerificationModal: false,
};

/** Signing up, with the SMS code where the shop wants one. */
export const register = container({
  state,
  actions: RegisterActions,
  steps: {
    REGISTER_PENDING: { set: { pending: true } },
    SET_REGISTER_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
    REGISTER_SMS_VERIFICATION_FORM_SHOW: { set: { pending: false, smsVerificationModal: true, error: {} } },
    REGISTER_SMS_VERIFICATION_FORM_HIDE: { set: { pending: false, smsVerificationModal: false } },
    REGISTER_COMPLETED: { raises: 'userRegister', set: { pending: false, registerSuccesful: true } },
  },
});
