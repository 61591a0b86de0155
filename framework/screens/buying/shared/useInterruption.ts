import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { storeState } from '@/framework/core/store/hooks';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useShopper } from '@/framework/screens/shared/useShopper';
import { isStillUnpaid } from './isStillUnpaid';

/**
 * "interrupted": a payment page didn't arrive, perhaps the response to a payment. "ordered": the basket is empty since.
 * "resumed": it is still filled, but the shop may yet be working on that payment.
 */
type Stage = 'none' | 'interrupted' | 'checking' | 'ordered' | 'resumed';

/** What a shopper can do after a payment page was lost, so that they don't pay twice. */
export const useInterruption = () => {
  const [stage, setStage] = useState<Stage>('none');
  const { replace } = useOwnRoute();
  const isMember = useShopper() !== undefined;

  /** Reopens the payment where it stands; nothing is sent again. */
  const resume = async () => {
    setStage('checking');
    if (await isStillUnpaid()) return setStage('resumed');
    setStage(storeState().basket.basket.totalQuantity ? 'interrupted' : 'ordered');
  };

  return {
    stage,
    interrupt: () => setStage('interrupted'),
    resume,
    goToOrders:
      isMember && stage === 'ordered'
        ? () => replace({ name: 'Orders', params: { title: texts().orders.PAGE_TITLE } })
        : undefined,
  };
};

export type Interruption = ReturnType<typeof useInterruption>;
