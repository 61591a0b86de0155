import { settings } from './settings';

const inBoth = (text: string) => ({ tr: text, en: text });
const NO_TITLE = inBoth('');
const OUR_STORES = { tr: 'MAĞAZALARIMIZ', en: 'OUR STORES' };
const SUPPORT = { tr: 'DESTEK', en: 'SUPPORT' };
const FAQ = { tr: 'Sıkça Sorulan Sorular', en: 'Frequently Asked Questions' };

type Text = ReturnType<typeof inBoth>;

/** The target's header repeats the row's title. */
const screen = <Name extends string>(routeName: Name, title: Text) =>
  ({ title, navigationParams: { routeName, params: { title } } }) as const;
/** A page of the shop's site, by its path, or an outside one, by its URL. */
const webPage = (webViewUrl: string, title: Text) =>
  ({ title, navigationParams: { routeName: 'WebViewPages', params: { webViewUrl, title } } }) as const;

/** The retailer's menus: groups of rows, each with the route that it opens. A plain text is the same in every language. */
export const menus = {
  main: [
    {
      items: [
        { title: { tr: 'KATEGORİLER', en: 'CATEGORIES' }, navigationParams: { routeName: 'Category' }, showArrow: true },
        {
          title: inBoth('BELISA NILO'),
          navigationParams: { routeName: 'DozovaRareMenu', params: { title: NO_TITLE } },
          showArrow: true,
          isColorful: true,
        },
        { ...screen('StoresMenu', OUR_STORES), showArrow: true, isColorful: true },
        {
          title: { tr: 'KAMPANYALAR', en: 'CAMPAIGNS' },
          navigationParams: {
            routeName: 'CustomPage',
            params: { title: { tr: 'Kampanyalar', en: 'Campaigns' }, customPageParams: [{ key: 'campaigns' }] },
          },
          isColorful: true,
        },
        {
          title: { tr: 'ÖZEL SAYFALAR', en: 'SPECIAL PAGES' },
          navigationParams: { routeName: 'SpecialPages', params: { title: { tr: 'Özel Sayfalar', en: 'Special Pages' } } },
          isColorful: true,
        },
        { ...screen('Loyalty', inBoth('BELISA NILO CARVELLE')), title: 'BELISA NILO CARVELLE', isColorful: true },
        { ...webPage('qel-blog', inBoth('Blog')), title: 'BLOG', isColorful: true },
        {
          title: { tr: 'ÜYELİK VE SİPARİŞ', en: 'MEMBERSHIP AND ORDER' },
          navigationParams: { routeName: 'Account', params: { title: NO_TITLE } },
          isColorful: true,
        },
        { ...screen('SupportMenu', SUPPORT), showArrow: true, isColorful: true },
      ],
    },
  ],
  brand: [
    {
      menuTitle: 'BELISA NILO',
      items: [
        webPage('hakkimizda', { tr: 'Hakkımızda', en: 'About Us' }),
        webPage('hakkimizda#misyonvizyon', { tr: 'Vizyon & Misyon', en: 'Vision & Mission' }),
        webPage('hakkimizda#icrakurulu', { tr: 'İcra Kurulumuz', en: 'Executive Board' }),
        webPage('hakkimizda#odullerimiz', { tr: 'Ödüllerimiz', en: 'Awards' }),
        webPage('insan-kaynaklari', { tr: 'İnsan Kaynakları', en: 'Human Resources' }),
        webPage(settings.COMPANY_REGISTRY_URL, { tr: 'Bilgi Toplumu Hizmetleri', en: 'Information Society Services' }),
        webPage('kurumsal-satis', { tr: 'Kurumsal Satış', en: 'Corporate Sales' }),
      ],
    },
  ],
  stores: [
    {
      menuTitle: OUR_STORES,
      items: [
        {
          title: { tr: 'Mağazalarımız', en: 'Our Stores' },
          navigationParams: { routeName: 'Stores', params: { title: { tr: 'Mağazalar', en: 'Stores' } } },
        },
        webPage('franchising', inBoth('Franchise')),
      ],
    },
  ],
  support: [
    {
      menuTitle: [SUPPORT],
      items: [
        screen('Faq', FAQ),
        {
          title: { tr: 'Sözleşmeler', en: 'Agreements' },
          navigationParams: { routeName: 'Agreements', params: { title: NO_TITLE } },
        },
        webPage('iletisim', { tr: 'İletişim', en: 'Contact' }),
      ],
    },
  ],
  account: [
    {
      items: [
        screen('Orders', { tr: 'Siparişlerim', en: 'Orders' }),
        {
          title: { tr: 'Adres Bilgilerim', en: 'Address' },
          navigationParams: { routeName: 'Address', params: { title: { tr: 'Adreslerim', en: 'Adress' } } },
        },
        screen('UserInfo', { tr: 'Kullanıcı Bilgilerim', en: 'User Info' }),
        {
          title: { tr: 'İndirim Kuponlarım', en: 'Coupons' },
          navigationParams: { routeName: 'Coupons', params: { title: { tr: 'Kuponlarım', en: 'Coupons' } } },
        },
      ],
    },
  ],
  userInfo: [
    {
      items: [
        screen('Profile', { tr: 'Bilgilerim', en: 'Profile' }),
        screen('Password', { tr: 'Şifre Güncelleme', en: 'Password' }),
        screen('Notifications', { tr: 'İletişim İzinlerim', en: 'Notifications' }),
      ],
    },
  ],
} as const;
