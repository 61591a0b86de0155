import { useEffectEvent, useLayoutEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';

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

  const open = useEffectEvent(() => {
    const actions = actionsOf('profile');
    if (fields.isSuccess) actions.resetProfile();
    if (fields.smsVerificationModal) actions.hideSmsVerificationForm();
    if (fields.loyaltyWelcomeVisible) actions.hideLoyaltyWelcome();
    if (fields.showQuitLoyaltyModal) actions.toggleQuitModalVisibility(false);
    if (!hasRecord) void actions.fetchProfile();
  });
  useLayoutEffect(() => open(), []);

  return { ...fields, hasRecord };
};
