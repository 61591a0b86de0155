import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { StoresGrid } from './StoresGrid';
import { useStores } from './useStores';

export const Stores = ScreenFactory(StoresGrid, useStores);
