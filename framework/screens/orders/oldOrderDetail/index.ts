import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { OldOrderDetailGrid } from './OldOrderDetailGrid';
import { useOldOrderDetail } from './useOldOrderDetail';

export const OldOrderDetail = PersonalScreenFactory(OldOrderDetailGrid, useOldOrderDetail);
