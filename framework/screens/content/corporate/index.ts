import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { CorporateGrid } from './CorporateGrid';
import { useCorporate } from './useCorporate';

export const Corporate = ScreenFactory(CorporateGrid, useCorporate);
