import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { HomePageGrid } from './HomePageGrid';
import { useHomePage } from './useHomePage';

export const HomePage = ScreenFactory(HomePageGrid, useHomePage);
