import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { useZuventaCheckout } from './useZuventaCheckout';
import { ZuventaCheckoutGrid } from './ZuventaCheckoutGrid';

export const ZuventaCheckout = ScreenFactory(ZuventaCheckoutGrid, useZuventaCheckout);
