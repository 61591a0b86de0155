import { useState } from 'react';
import type { HeldProfile, ProfileAttributes } from '@/framework/containers/profile/records';
import { isRefusal } from '@/framework/containers/shared/ContainerError';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf } from '@/framework/core/store/hooks';
import { type Form, useForm } from '@/framework/screens/shared/useForm';
import { useResendCountdown } from '@/framework/screens/shared/useResendCountdown';
import { fillForm, type ProfileValues, RULES, requestBody } from './profileForm';
import { useClubChange } from './useClubChange';
import { useProfileRecord } from './useProfileRecord';

const profileSettings = { resendSmsTime: 120 };

export const useProfile = () => {
  const { HAS_SMS_VERIFICATION_FOR_PROFILE, HAS_RESEND_SMS } = ServiceContainer.get('themeConfig').appSettings;
  const { setProfileForm, resendSms, hideSmsVerificationForm, hideLoyaltyWelcome } = actionsOf('profile');
  const { profile, error, ...status } = useProfileRecord();
  const [filledFrom, setFilledFrom] = useState<HeldProfile>();
  const [code, setCode] = useState('');
  const initialLoyaltyStatus = filledFrom?.attributes?.club === true;

  const form: Form<ProfileValues> = useForm({
    initial: fillForm({}),
    rules: RULES,
    error,
    isDone: !isRefusal(error),
    submit: (values, validation) => {
      const body = status.smsVerificationModal ? { ...values, code } : requestBody(values, profile);
      const isNewLoyaltyMember = !initialLoyaltyStatus && values.attributes.club === true;
      return setProfileForm(body, validation, HAS_SMS_VERIFICATION_FOR_PROFILE, isNewLoyaltyMember);
    },
  });

  // Only the first record fills the form: a later one would overwrite what was typed.
  if (status.hasRecord && !filledFrom) {
    setFilledFrom(profile);
    form.setValues(fillForm(profile));
  }

  const countdown = useResendCountdown(HAS_RESEND_SMS && status.smsVerificationModal, profileSettings.resendSmsTime);

  return {
    ...status,
    form,
    setAttribute: (change: ProfileAttributes) => form.set('attributes', { ...form.values.attributes, ...change }),
    loyalty: useClubChange({ initialLoyaltyStatus, club: form.values.attributes.club, submit: form.send }),
    hideLoyaltyWelcome,
    sms: {
      hasResendSms: HAS_RESEND_SMS,
      seconds: countdown.seconds,
      detail: error.apiError?.detail,
      messages: form.allMessages(),
      setCode,
      hide() {
        hideSmsVerificationForm();
        form.hideMessages();
      },
      resend() {
        countdown.restart();
        void resendSms(form.values);
      },
    },
  };
};

export type ProfileScreen = ReturnType<typeof useProfile>;
