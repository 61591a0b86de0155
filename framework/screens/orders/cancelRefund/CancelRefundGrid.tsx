import { Page } from '@/framework/screens/shared/Page';
import { CancelForm } from './CancelForm';
import { CancelSuccessBox, RefundSuccessBox } from './SuccessBoxes';
import type { CancelRefundScreen } from './useCancelRefund';

export const CancelRefundGrid = (screen: CancelRefundScreen) => {
  const { order, accepted, reasonsStatus, isSending } = screen;
  return (
    <Page
      className="orders.cancelRefund.gridElements.container"
      pending={reasonsStatus === 'loading' || (isSending && !accepted)}
      failed={reasonsStatus === 'failed'}
    >
      {reasonsStatus === 'loaded' && order && !accepted && <CancelForm {...screen} order={order} />}
      {accepted?.isCancellable && <CancelSuccessBox />}
      {accepted?.isRefundable && <RefundSuccessBox />}
    </Page>
  );
};
