import { type ContainerError, NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { container } from '@/framework/core/container/container';
import { ProfileActions } from './actions';
import { ProfileMappers } from './mappers';
import type { HeldProfile, ProfileForm } from './records';

export const profileState = {
  error: NO_ERROR as ContainerError<keyof ProfileForm>,
  pending: true,
  /** The last change was saved. */
  isSuccess: false,
  profile: {} as HeldProfile,
  smsVerificationModal: false,
};

/** The shopper's name, phone and the like, and their change, with the SMS code where the shop wants one. */
export const profile = container({
  state: profileState,
  model: ProfileMappers,
  actions: ProfileActions,
  personal: true,
  steps: {
    PROFILE_PENDING: { set: { pending: true } },
    FETCH_PROFILE: {
      map: 'profileMapper',
      raises: 'profileImpression',
      set: ({ data, isRepeated }, held) => ({ pending: false, isSuccess: isRepeated ? held.isSuccess : false, profile: data }),
    },
    SET_PROFILE: {
      map: 'profileMapper',
      raises: 'updateProfile',
      set: ({ data }) => ({ pending: false, isSuccess: true, error: NO_ERROR, profile: data }),
    },
    // Saved by the notifications container.
    COMMINUCATION_CHOICES: {
      set: ({ data }, { profile }) => ({
        profile: { ...profile, smsAllowed: data.sms_allowed, emailAllowed: data.email_allowed },
      }),
    },
    PROFILE_REJECTED: {
      set: ({ error, isRepeated }, held) => ({ pending: false, isSuccess: isRepeated ? held.isSuccess : false, error }),
    },
    RESET_PROFILE: { set: { pending: false, isSuccess: false } },
    PROFILE_SMS_VERIFICATION_FORM_SHOW: { set: { pending: false, smsVerificationModal: true, error: NO_ERROR } },
    PROFILE_SMS_VERIFICATION_FORM_HIDE: { set: { pending: false, smsVerificationModal: false } },
  },
});
