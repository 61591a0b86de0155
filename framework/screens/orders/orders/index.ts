import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { OrdersGrid } from './OrdersGrid';
import { useOrders } from './useOrders';

export const Orders = PersonalScreenFactory(OrdersGrid, useOrders);
