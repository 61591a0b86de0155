import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { useWebCheckout } from './useWebCheckout';
import { WebCheckoutGrid } from './WebCheckoutGrid';

export { TryAgain } from './TryAgain';

export const WebCheckout = ScreenFactory(WebCheckoutGrid, useWebCheckout);
