import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { SpecialPagesGrid } from './SpecialPagesGrid';
import { useSpecialPages } from './useSpecialPages';

export const SpecialPages = ScreenFactory(SpecialPagesGrid, useSpecialPages);
