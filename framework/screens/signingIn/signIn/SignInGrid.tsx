import { SignInPage } from '@/framework/screens/signingIn/shared/SignInPage';
import type { SignInScreen } from './useSignIn';

export const SignInGrid = (screen: SignInScreen) => <SignInPage {...screen} sheet="signIn.gridElements" />;
