import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { GuestLoginGrid } from './GuestLoginGrid';
import { useGuestLogin } from './useGuestLogin';

export const GuestLogin = ScreenFactory(GuestLoginGrid, useGuestLogin);
