export { Account } from './Account';
export { DrawerHeader } from './DrawerHeader';
export { DrawerNavigator } from './DrawerNavigator';
export { Footer } from './Footer';
export { Menu } from './Menu';
export { SideBar } from './SideBar';
export { Sidebar } from './SidebarView';
