import { ScreenFactory, type ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { CheckoutSuccessGrid } from './CheckoutSuccessGrid';
import { useCheckoutSuccess } from './useCheckoutSuccess';
import { useWayHome } from './useWayHome';

const Order = ScreenFactory(CheckoutSuccessGrid, useCheckoutSuccess);

/** A second purchase takes over the route of the first: it starts anew, but without the way home that an unmount opens. */
export const CheckoutSuccess = (screen: ScreenProps<'CheckoutSuccess'>) => {
  const goToHome = useWayHome();
  return <Order {...screen} key={screen.route.params.url} goToHome={goToHome} />;
};
