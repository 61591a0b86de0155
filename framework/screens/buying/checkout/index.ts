import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { useWebCheckout } from './useWebCheckout';
import { WebCheckoutGrid } from './WebCheckoutGrid';

export const WebCheckout = ScreenFactory(WebCheckoutGrid, useWebCheckout);
