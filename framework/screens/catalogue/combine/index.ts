import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { CombineGrid } from './CombineGrid';
import { useCombine } from './useCombine';

export const Combine = ScreenFactory(CombineGrid, useCombine);
