import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { CouponsGrid } from './CouponsGrid';
import { useCoupons } from './useCoupons';

export const Coupons = PersonalScreenFactory(CouponsGrid, useCoupons);
