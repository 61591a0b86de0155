import { useIsFocused } from '@react-navigation/core';
import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useCompletedOrder } from './useCompletedOrder';

interface Props extends ScreenProps<'CheckoutSuccess'> {
  goToHome: () => void;
}

export const useCheckoutSuccess = ({ navigation, route, goToHome }: Props) => {
  const completed = useCompletedOrder(route.params.url);
  const { user } = useFields(({ auth }) => ({ user: auth.auth.user || undefined }));
  const [hasAnswered, setAnswered] = useState(false);
  const inFront = useIsFocused();

  return {
    ...completed,
    isGuest: !user,
    userName: user?.firstName && user.lastName ? `${user.firstName} ${user.lastName}` : undefined,
    /** A modal lies over every screen, also over one that a link has opened on top of this. */
    isInvited: !user && !hasAnswered && inFront,
    declineInvitation: () => setAnswered(true),
    acceptInvitation: () => {
      setAnswered(true);
      navigation.navigate('SignUp');
    },
    goToOrders: () => navigation.navigate('Orders', { title: texts().orders.PAGE_TITLE }),
    goToHome,
  };
};

export type CheckoutSuccessScreen = ReturnType<typeof useCheckoutSuccess>;
