import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { RedirectorPageGrid } from './RedirectorPageGrid';
import { useRedirectorPage } from './useRedirectorPage';

export const RedirectorPage = ScreenFactory(RedirectorPageGrid, useRedirectorPage);
