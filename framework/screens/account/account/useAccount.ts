import { useIsFocused } from '@react-navigation/core';
import { useEffect } from 'react';
import { goHome } from '@/framework/core/navigation/service';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';
import { useShopper } from '@/framework/screens/shared/useShopper';

export const useAccount = () => {
  const { fetchProfile } = actionsOf('profile');
  const shopper = useShopper();
  const isFocused = useIsFocused();

  // The tab stays mounted from one shopper to the next.
  useEffect(() => {
    if (shopper !== undefined) void fetchProfile();
  }, [shopper, fetchProfile]);

  // Only while focused: a session that expires in the background must not close the product that the shopper is reading.
  useEffect(() => {
    if (shopper === undefined && isFocused) goHome();
  }, [shopper, isFocused]);

  const fields = useFields(({ profile, auth }) => ({
    firstName: profile.profile.firstName ?? profile.profile.first_name,
    pending: profile.pending || auth.logoutPending,
  }));
  return { ...fields, handleLogout: useOneAtATime(actionsOf('auth').logOut) };
};

export type AccountScreen = ReturnType<typeof useAccount>;
