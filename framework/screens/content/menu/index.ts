import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { MenuGrid } from './MenuGrid';
import { BrandMenuItems, MenuItems, StoresMenuItems, SupportMenuItems } from './menuTables';
import { SubMenuGrid } from './SubMenuGrid';
import { useMenu } from './useMenu';

export const Menu = ScreenFactory(MenuGrid, () => useMenu(MenuItems()));
export const DozovaRareMenu = ScreenFactory(SubMenuGrid, () => useMenu(BrandMenuItems()));
export const StoresMenu = ScreenFactory(SubMenuGrid, () => useMenu(StoresMenuItems()));
export const SupportMenu = ScreenFactory(SubMenuGrid, () => useMenu(SupportMenuItems()));
