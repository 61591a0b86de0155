import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, storeState, useFields } from '@/framework/core/store/hooks';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useShopper } from '@/framework/screens/shared/useShopper';

/**
 * "interrupted": a payment page didn't arrive, perhaps the response to a payment. "resumed": the basket is still filled, but the
 * shop may yet be working on that payment.
 */
type Stage = 'none' | 'interrupted' | 'checking' | 'resumed';

/** What a shopper can do after a payment page was lost, so that they don't pay twice. */
export const useInterruption = () => {
  const [stage, setStage] = useState<Stage>('none');
  const { replace } = useOwnRoute();
  const isMember = useShopper() !== undefined;
  const { hasOrdered } = useFields(({ basket }) => ({ hasOrdered: !basket.basket.totalQuantity }));

  /** Reopens the payment where it stands; nothing is sent again. */
  const resume = async () => {
    setStage('checking');
    const isAnswered = await actionsOf('basket').refreshBasket();
    setStage(isAnswered && storeState().basket.basket.totalQuantity ? 'resumed' : 'interrupted');
  };

  return {
    stage,
    interrupt: () => setStage('interrupted'),
    resume,
    goToOrders:
      isMember && hasOrdered ? () => replace({ name: 'Orders', params: { title: texts().orders.PAGE_TITLE } }) : undefined,
  };
};

export type Interruption = ReturnType<typeof useInterruption>;
