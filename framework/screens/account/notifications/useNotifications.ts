import { useLayoutEffect, useState } from 'react';
import type { ApiError, ContainerError } from '@/framework/containers/shared/ContainerError';
import { tellFailedReload } from '@/framework/core/actions/snackBar';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, dispatch, useFields } from '@/framework/core/store/hooks';
import { getFirstValidData } from '@/framework/screens/account/shared/getFirstValidData';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';
import { hasMessages, type ValidationMessages } from '@/framework/ui/kit';

const failureMessages = ({ response }: ContainerError): ValidationMessages => {
  const body: ApiError<'code' | 'sms_allowed' | 'email_allowed'> = { ...response?.data };
  const messages = [body.non_field_errors, body.code, body.sms_allowed, body.email_allowed, body.detail];
  return hasMessages(messages) ? messages : [[texts().product.STORE_ERROR]];
};

const load = async () => {
  const isLoaded = await actionsOf('notifications').fetchProfile();
  if (!isLoaded) dispatch(tellFailedReload(({ notifications }) => Object.keys(notifications.profile).length > 0));
};

export const useNotifications = () => {
  const { setProfile, hideSmsVerification, resetSuccessState } = actionsOf('notifications');
  // On mount and not on unmount: a response may arrive after the shopper has left.
  useLayoutEffect(() => {
    resetSuccessState();
    hideSmsVerification();
    void load();
  }, [resetSuccessState, hideSmsVerification]);

  const { profile, error, ...fields } = useFields(({ notifications }) => ({
    pending: notifications.pending,
    profile: notifications.profile,
    error: notifications.error,
    isUpdateSuccessful: notifications.isUpdateSuccessful,
    smsVerificationVisible: notifications.smsVerificationVisible,
  }));
  const [emailChoice, setEmailChecked] = useState<boolean>();
  const [smsChoice, setSmsChecked] = useState<boolean>();
  const [hasSaveFailed, setSaveFailed] = useState(false);
  // The page unmounts its code window while it saves.
  const [code, setCode] = useState('');

  // After a save the slice holds the raw response.
  const emailChecked = getFirstValidData([emailChoice, profile.emailAllowed, profile.email_allowed]);
  const smsChecked = getFirstValidData([smsChoice, profile.smsAllowed, profile.sms_allowed]);
  // Saving a value that was never loaded would withdraw a permission.
  const isKnown = emailChecked !== undefined && smsChecked !== undefined;
  const page = useLoadAgain({ hasData: isKnown, hasFailed: 'message' in error, isLoading: fields.pending, load });

  const save = async (code?: string) => {
    if (!isKnown) return;
    resetSuccessState();
    const record = code
      ? { code, email_allowed: emailChecked, sms_allowed: smsChecked }
      : { sms_allowed: smsChecked, email_allowed: emailChecked };
    const isTaken = await setProfile(record);
    setSaveFailed(!isTaken);
    if (isTaken) setCode('');
  };

  return {
    ...fields,
    ...page,
    emailChecked,
    smsChecked,
    setEmailChecked,
    setSmsChecked,
    messages: hasSaveFailed ? failureMessages(error) : [],
    handleSubmit: useOneAtATime(save),
    code: { code, setCode },
    closeSmsVerification() {
      setSaveFailed(false);
      setCode('');
      hideSmsVerification();
    },
  };
};

export type NotificationsScreen = ReturnType<typeof useNotifications>;
