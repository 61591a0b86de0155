import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { UserInfoGrid } from './UserInfoGrid';

export const UserInfo = PersonalScreenFactory(UserInfoGrid, () => ({}));
