import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { OrderDetailGrid } from './OrderDetailGrid';
import { useOrderDetail } from './useOrderDetail';

export const OrderDetail = PersonalScreenFactory(OrderDetailGrid, useOrderDetail);
