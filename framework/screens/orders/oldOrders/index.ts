import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { OldOrdersGrid } from './OldOrdersGrid';
import { useOldOrders } from './useOldOrders';

export const OldOrders = PersonalScreenFactory(OldOrdersGrid, useOldOrders);
