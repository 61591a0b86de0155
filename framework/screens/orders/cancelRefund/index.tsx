import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { CancelRefundGrid } from './CancelRefundGrid';
import { useCancelRefund } from './useCancelRefund';

const Cancellation = PersonalScreenFactory(CancelRefundGrid, useCancelRefund);

/** The form of another order takes over the route of one that is still covered: it starts anew. */
export const CancelRefund = (screen: ScreenProps<'OrderCancel'>) => (
  <Cancellation {...screen} key={screen.route.params?.orderId} />
);
