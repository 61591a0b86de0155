import { useEffectEvent, useLayoutEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';

/** The profile slice, without the dialogs that an earlier visit left open. An empty record is loaded. */
export const useProfileRecord = () => {
  const fields = useFields(({ profile }) => ({
    profile: profile.profile,
    pending: profile.pending,
    error: profile.error,
    isSuccess: profile.isSuccess,
    smsVerificationModal: profile.smsVerificationModal,
    loyaltyWelcomeVisible: profile.loyaltyWelcomeVisible,
    showQuitLoyaltyModal: profile.showQuitLoyaltyModal,
  }));
  const hasRecord = Object.keys(fields.profile).length > 0;

  const actions = actionsOf('profile');
  const open = useEffectEvent(() => {
    if (fields.isSuccess) actions.resetProfile();
    if (fields.smsVerificationModal) actions.hideSmsVerificationForm();
    if (fields.loyaltyWelcomeVisible) actions.hideLoyaltyWelcome();
    if (fields.showQuitLoyaltyModal) actions.toggleQuitModalVisibility(false);
    if (!hasRecord) void actions.fetchProfile();
  });
  useLayoutEffect(() => open(), []);
  const page = useLoadAgain({ hasData: hasRecord, isLoading: fields.pending, load: actions.fetchProfile });

  return { ...fields, ...page, hasRecord };
};
