import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { CategoryGrid } from './CategoryGrid';
import { useCategory } from './useCategory';

export const Category = ScreenFactory(CategoryGrid, useCategory);
