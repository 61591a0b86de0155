import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useOnSignIn } from '@/framework/screens/signingIn/shared/useOnSignIn';
import { useSignUpForm } from './useSignUpForm';

export const useSignUp = ({ navigation }: ScreenProps<'SignUp'>) => {
  const { form, pending, smsStep } = useSignUpForm();
  const { close } = useOwnRoute();
  useOnSignIn(close);

  // The club's agreement is asked for here alone: the shop is only told of the membership.
  const [loyaltyAgreementAccepted, setLoyaltyAgreementAccepted] = useState(true);
  const [lacksLoyaltyAgreement, setLacksLoyaltyAgreement] = useState(false);

  const handleRegister = () => {
    const isLacking = form.values.attributes.club && !loyaltyAgreementAccepted;
    setLacksLoyaltyAgreement(isLacking);
    if (!isLacking) void form.send();
  };

  return {
    form,
    pending,
    smsStep,
    loyaltyAgreementAccepted,
    setLoyaltyAgreementAccepted,
    loyaltyValidation: lacksLoyaltyAgreement && [texts().signUp.LOYALTY_AGREEMENT_REQUIRED],
    handleRegister,
    close,
    // A sign-in page that lies below keeps its `redirectPage`.
    openSignIn: () => navigation.navigate('SignIn', undefined, { merge: true }),
  };
};

export type SignUpScreen = ReturnType<typeof useSignUp>;
