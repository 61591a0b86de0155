import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { ChangePasswordGrid } from './ChangePasswordGrid';
import { useChangePassword } from './useChangePassword';

export const ChangePassword = PersonalScreenFactory(ChangePasswordGrid, useChangePassword);
