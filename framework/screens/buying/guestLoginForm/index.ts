import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { GuestLoginFormGrid } from './GuestLoginFormGrid';
import { useGuestLoginForm } from './useGuestLoginForm';

export const GuestLoginForm = ScreenFactory(GuestLoginFormGrid, useGuestLoginForm);
