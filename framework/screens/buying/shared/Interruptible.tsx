import type { ReactNode } from 'react';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Spinner } from '@/framework/ui/kit';
import { TryAgain } from './TryAgain';
import type { Interruption } from './useInterruption';

interface Props {
  interruption: Interruption;
  /** The web view. It is unmounted while the payment is interrupted. */
  children: ReactNode;
}

/** A payment page, or the warning in its place when it was lost. Once reopened, the warning stays above it. */
export const Interruptible = ({ interruption: { stage, resume, goToOrders }, children }: Props) => {
  const { INTERRUPTED, GO_TO_ORDERS } = texts().checkout;
  if (stage === 'checking') return <Spinner color="black" />;
  if (stage === 'interrupted')
    return <TryAgain message={INTERRUPTED} buttonText={goToOrders && GO_TO_ORDERS} onPress={goToOrders ?? resume} />;
  return (
    <>
      {stage === 'resumed' && (
        <Text role="alert" className="webCheckout.gridElements.warning">
          {INTERRUPTED}
        </Text>
      )}
      {children}
    </>
  );
};
