import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { SignInGrid } from './SignInGrid';
import { useSignIn } from './useSignIn';

export const SignIn = ScreenFactory(SignInGrid, useSignIn);
