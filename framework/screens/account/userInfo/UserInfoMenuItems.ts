import type { Translation } from '@/framework/core/locale/Translation';
import type { RouteName } from '@/framework/core/navigation/routes';
import type { MenuGroup, MenuRow } from '@/framework/screens/shared/menuRecords';

/** The screen has the row's title. */
const row = (routeName: RouteName, title: Translation): MenuRow => ({
  title,
  navigationParams: { routeName, params: { title } },
});

export const UserInfoMenuItems: MenuGroup[] = [
  {
    items: [
      row('Profile', { tr: 'Bilgilerim', en: 'Profile' }),
      row('Password', { tr: 'Şifre Güncelleme', en: 'Password' }),
      row('Notifications', { tr: 'İletişim İzinlerim', en: 'Notifications' }),
    ],
  },
];
