import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { ProfileGrid } from './ProfileGrid';
import { useProfile } from './useProfile';

export const Profile = PersonalScreenFactory(ProfileGrid, useProfile);
