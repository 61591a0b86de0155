import { useState } from 'react';
import type { ProfileAttributes } from '@/framework/containers/profile/records';
import { texts } from '@/framework/core/locale/language';
import { actionsOf } from '@/framework/core/store/hooks';

interface Options {
  /** The shopper was a member when the form was filled. */
  initialLoyaltyStatus: boolean;
  club: ProfileAttributes['club'];
  submit: () => void;
}

/** What stands between the update button and the request: the club's agreement, and the question before leaving the club. */
export const useClubChange = ({ initialLoyaltyStatus, club, submit }: Options) => {
  const { toggleQuitModalVisibility } = actionsOf('profile');
  const [tick, setAgreed] = useState<boolean>();
  const [isAgreementMissing, setAgreementMissing] = useState(false);
  const hasAgreed = tick ?? initialLoyaltyStatus;

  const closeQuitModal = () => void toggleQuitModalVisibility(false);
  return {
    agreement: {
      value: hasAgreed,
      onStatusChange: setAgreed,
      validation: [isAgreementMissing && [texts().profile.LOYALTY_AGREEMENT_REQUIRED]],
    },
    onPressUpdate() {
      const isMissing = club === true && !hasAgreed;
      setAgreementMissing(isMissing);
      if (isMissing) return;
      if (initialLoyaltyStatus && club !== true) toggleQuitModalVisibility(true);
      else submit();
    },
    closeQuitModal,
    confirmQuit() {
      closeQuitModal();
      submit();
    },
  };
};
