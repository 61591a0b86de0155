import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { AccountGrid } from './AccountGrid';
import { useAccount } from './useAccount';

export const Account = PersonalScreenFactory(AccountGrid, useAccount, 'AccountTab');
