import type { MenuGroup } from '@/framework/screens/shared/menuRecords';

export const AccountMenuItems: MenuGroup[] = [
  {
    items: [
      {
        title: { tr: 'Siparişlerim', en: 'Orders' },
        navigationParams: { routeName: 'Orders', params: { title: { tr: 'Siparişlerim', en: 'Orders' } } },
      },
      {
        title: { tr: 'Adres Bilgilerim', en: 'Address' },
        navigationParams: { routeName: 'Address', params: { title: { tr: 'Adreslerim', en: 'Adress' } } },
      },
      {
        title: { tr: 'Kullanıcı Bilgilerim', en: 'User Info' },
        navigationParams: { routeName: 'UserInfo', params: { title: { tr: 'Kullanıcı Bilgilerim', en: 'User Info' } } },
      },
      {
        title: { tr: 'İndirim Kuponlarım', en: 'Coupons' },
        navigationParams: { routeName: 'Coupons', params: { title: { tr: 'Kuponlarım', en: 'Coupons' } } },
      },
    ],
  },
];
