import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { CheckoutSuccessGrid } from './CheckoutSuccessGrid';
import { useCheckoutSuccess } from './useCheckoutSuccess';

export const CheckoutSuccess = ScreenFactory(CheckoutSuccessGrid, useCheckoutSuccess);
