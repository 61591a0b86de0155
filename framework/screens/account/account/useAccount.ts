import { useEffect } from 'react';
import { goHome } from '@/framework/core/navigation/service';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';
import { useShopper } from '@/framework/screens/shared/useShopper';

export const useAccount = () => {
  const { fetchProfile } = actionsOf('profile');
  const shopper = useShopper();

  // A guest finds nothing here.
  useEffect(() => {
    if (shopper === undefined) goHome();
    else void fetchProfile();
  }, [shopper, fetchProfile]);

  const { firstName, hasProfile, isLoading, isLeaving } = useFields(({ profile, auth }) => ({
    hasProfile: Object.keys(profile.profile).length > 0,
    firstName: profile.profile.firstName ?? profile.profile.first_name,
    isLoading: profile.pending,
    isLeaving: auth.logoutPending,
  }));
  useLoadAgain({ hasData: hasProfile || shopper === undefined, isLoading, load: fetchProfile });
  return { firstName, pending: isLoading || isLeaving, handleLogout: useOneAtATime(actionsOf('auth').logOut) };
};

export type AccountScreen = ReturnType<typeof useAccount>;
