import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { ForgotPasswordGrid } from './ForgotPasswordGrid';
import { useForgotPassword } from './useForgotPassword';

export const ForgotPassword = ScreenFactory(ForgotPasswordGrid, useForgotPassword);
