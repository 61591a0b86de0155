import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { CancelRefundGrid } from './CancelRefundGrid';
import { useCancelRefund } from './useCancelRefund';

export const CancelRefund = PersonalScreenFactory(CancelRefundGrid, useCancelRefund);
