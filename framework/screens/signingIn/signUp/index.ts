import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { SignUpGrid } from './SignUpGrid';
import { useSignUp } from './useSignUp';

export const SignUp = ScreenFactory(SignUpGrid, useSignUp);
