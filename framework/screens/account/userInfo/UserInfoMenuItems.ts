import type { Translation } from '@/framework/core/locale/Translation';
import type { MenuGroup, MenuRow } from '@/framework/screens/shared/menuRecords';

/** The screen has the row's title. */
const row = (routeName: 'Profile' | 'Password' | 'Notifications', title: Translation): MenuRow => ({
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
