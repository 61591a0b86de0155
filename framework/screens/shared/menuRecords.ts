import type { Translation } from '@/framework/core/locale/Translation';
import type { RouteName, Routes } from '@/framework/core/navigation/routes';

/** A route with the parameters that it takes. */
type MenuTarget = { [Name in RouteName]: { routeName: Name; params?: Routes[Name] } }[RouteName];

export interface MenuRow {
  /** A plain text shows unchanged in every language. */
  title: Translation | string;
  /** Without it a press does nothing. */
  navigationParams?: MenuTarget;
  showArrow?: boolean;
  isColorful?: boolean;
}

/** A menu is a list of these. */
export interface MenuGroup {
  menuTitle?: Translation | readonly Translation[] | string;
  items: readonly MenuRow[];
}
