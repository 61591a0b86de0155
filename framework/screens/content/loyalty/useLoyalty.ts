import { useEffect, useEffectEvent } from 'react';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useShopper } from '@/framework/screens/shared/useShopper';
import { loyaltyContentOf } from './loyaltyContent';

export const useLoyalty = ({ navigation }: ScreenProps<'Loyalty'>) => {
  const { content, page } = useWidgetContent(ServiceContainer.get('integrationMaps').urls.LOYALTY_WIDGET, loyaltyContentOf);
  const isSignedIn = useShopper() !== undefined;
  const { hasProfile } = useFields(({ profile }) => ({ hasProfile: Object.keys(profile.profile).length > 0 }));

  // The member button leads to the profile, which then opens filled.
  const prefetchProfile = useEffectEvent(() => isSignedIn && !hasProfile && actionsOf('profile').fetchProfile());
  useEffect(() => void prefetchProfile(), []);

  const handleRegisterPress = () =>
    isSignedIn ? navigation.navigate('Profile', { title: texts().profile.MY_INFO }) : navigation.navigate('SignUp');

  return { content, page, handleRegisterPress };
};

export type LoyaltyScreen = ReturnType<typeof useLoyalty>;
