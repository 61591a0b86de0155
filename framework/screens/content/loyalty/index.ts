import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { LoyaltyGrid } from './LoyaltyGrid';
import { useLoyalty } from './useLoyalty';

export const Loyalty = ScreenFactory(LoyaltyGrid, useLoyalty);
