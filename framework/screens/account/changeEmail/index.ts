import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { ChangeEmailGrid } from './ChangeEmailGrid';
import { useChangeEmail } from './useChangeEmail';

export const ChangeEmail = PersonalScreenFactory(ChangeEmailGrid, useChangeEmail);
