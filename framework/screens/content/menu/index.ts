import { ServiceContainer } from '@/framework/core/serviceContainer';
import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { MenuGrid } from './MenuGrid';
import { SubMenuGrid } from './SubMenuGrid';
import { useMenu } from './useMenu';

export const Menu = ScreenFactory(MenuGrid, () => useMenu(ServiceContainer.get('menus').main));
export const DozovaRareMenu = ScreenFactory(SubMenuGrid, () => useMenu(ServiceContainer.get('menus').brand));
export const StoresMenu = ScreenFactory(SubMenuGrid, () => useMenu(ServiceContainer.get('menus').stores));
export const SupportMenu = ScreenFactory(SubMenuGrid, () => useMenu(ServiceContainer.get('menus').support));
