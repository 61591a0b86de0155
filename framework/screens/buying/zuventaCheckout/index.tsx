import { ScreenFactory, type ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useZuventaCheckout } from './useZuventaCheckout';
import { ZuventaCheckoutGrid } from './ZuventaCheckoutGrid';

const Payment = ScreenFactory(ZuventaCheckoutGrid, useZuventaCheckout);

/** A later fast checkout takes over the route of one that is still covered: it starts anew. */
export const ZuventaCheckout = (screen: ScreenProps<'ZuventaCheckout'>) => <Payment {...screen} key={screen.route.params.url} />;
