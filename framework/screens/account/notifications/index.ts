import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { NotificationsGrid } from './NotificationsGrid';
import { useNotifications } from './useNotifications';

export const Notifications = PersonalScreenFactory(NotificationsGrid, useNotifications);
