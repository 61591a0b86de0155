import { useAccountSettings } from '@/framework/screens/account/shared/useAccountSettings';
import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { AccountSettingsGrid } from './AccountSettingsGrid';

export const AccountSettings = PersonalScreenFactory(AccountSettingsGrid, useAccountSettings);
