import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { AccountGrid } from './AccountGrid';
import { useAccount } from './useAccount';

export const Account = ScreenFactory(AccountGrid, useAccount);
