import { ScreenFactory, type ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { CustomPageGrid } from './CustomPageGrid';

export const CustomPage = ScreenFactory(CustomPageGrid, ({ route }: ScreenProps<'CustomPage'>) => ({
  parts: route.params?.customPageParams ?? [],
}));
