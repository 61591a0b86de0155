import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { InitialGrid } from './InitialGrid';
import { useInitial } from './useInitial';

export const Initial = ScreenFactory(InitialGrid, useInitial);
