import { SignInPage } from '@/framework/screens/signingIn/shared/SignInPage';
import { FastSignIn } from './FastSignIn';
import type { SignInScreen } from './useSignIn';

export const SignInGrid = ({ fastSignIn, ...signInForm }: SignInScreen) => (
  <SignInPage {...signInForm} sheet="signIn.gridElements" isLoading={fastSignIn.isLoading}>
    {fastSignIn.isOffered && <FastSignIn {...fastSignIn} />}
  </SignInPage>
);
