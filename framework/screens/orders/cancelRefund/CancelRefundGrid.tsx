import { Page } from '@/framework/screens/shared/Page';
import { CancelForm } from './CancelForm';
import { CancelSuccessBox, RefundSuccessBox } from './SuccessBoxes';
import type { CancelRefundScreen } from './useCancelRefund';

export const CancelRefundGrid = (screen: CancelRefundScreen) => {
  const { order, accepted, loadStatus, isSending } = screen;
  return (
    <Page
      className="orders.cancelRefund.gridElements.container"
      pending={loadStatus === 'loading' || (isSending && !accepted)}
      failed={loadStatus === 'failed'}
    >
      {loadStatus === 'loaded' && order && !accepted && <CancelForm {...screen} order={order} />}
      {accepted?.isCancellable && <CancelSuccessBox />}
      {accepted?.isRefundable && <RefundSuccessBox />}
    </Page>
  );
};
