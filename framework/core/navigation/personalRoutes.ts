import type { AllRoutes } from './routes';

const personalRoutes = new Set<string>([
  'Account',
  'AccountSettings',
  'AccountTab',
  'Address',
  'Coupons',
  'Email',
  'Favourite',
  'FavouriteTab',
  'Notifications',
  'OldOrderDetail',
  'OldOrders',
  'OrderCancel',
  'OrderDetail',
  'Orders',
  'Password',
  'Profile',
  'Refunds',
  'SaveAddress',
  'UserInfo',
] satisfies (keyof AllRoutes)[]);

/** Whether a guest finds nothing on this route. */
export const needsShopper = (route: string) => personalRoutes.has(route);
