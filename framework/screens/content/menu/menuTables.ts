import { shopUrl } from '@/framework/core/http/shopUrl';
import type { Translation } from '@/framework/core/locale/Translation';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { MenuGroup, MenuRow } from '@/framework/screens/shared/menuRecords';

// The tables are functions because the shop's URL is known only once the app has started.

const inBoth = (text: string) => ({ tr: text, en: text });
const NO_TITLE = inBoth('');
const OUR_STORES = { tr: 'MAĞAZALARIMIZ', en: 'OUR STORES' };
const SUPPORT = { tr: 'DESTEK', en: 'SUPPORT' };
const FAQ = { tr: 'Sıkça Sorulan Sorular', en: 'Frequently Asked Questions' };

const webPage = (title: Translation, path: string): MenuRow => ({
  title,
  navigationParams: { routeName: 'WebViewPages', params: { webViewUrl: shopUrl(path), title } },
});

export const MenuItems = (): MenuGroup[] => [
  {
    items: [
      { title: { tr: 'KATEGORİLER', en: 'CATEGORIES' }, navigationParams: { routeName: 'Category' }, showArrow: true },
      {
        title: inBoth('BELISA NILO'),
        navigationParams: { routeName: 'DozovaRareMenu', params: { title: NO_TITLE } },
        showArrow: true,
        isColorful: true,
      },
      {
        title: OUR_STORES,
        navigationParams: { routeName: 'StoresMenu', params: { title: OUR_STORES } },
        showArrow: true,
        isColorful: true,
      },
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
      {
        title: 'BELISA NILO CARVELLE',
        navigationParams: { routeName: 'Loyalty', params: { title: inBoth('BELISA NILO CARVELLE') } },
        isColorful: true,
      },
      { ...webPage(inBoth('Blog'), 'qel-blog'), title: 'BLOG', isColorful: true },
      {
        title: { tr: 'ÜYELİK VE SİPARİŞ', en: 'MEMBERSHIP AND ORDER' },
        navigationParams: { routeName: 'Account', params: { title: NO_TITLE } },
        isColorful: true,
      },
      {
        title: SUPPORT,
        navigationParams: { routeName: 'SupportMenu', params: { title: SUPPORT } },
        showArrow: true,
        isColorful: true,
      },
    ],
  },
];

export const BrandMenuItems = (): MenuGroup[] => [
  {
    menuTitle: 'BELISA NILO',
    items: [
      webPage({ tr: 'Hakkımızda', en: 'About Us' }, 'hakkimizda'),
      webPage({ tr: 'Vizyon & Misyon', en: 'Vision & Mission' }, 'hakkimizda#misyonvizyon'),
      webPage({ tr: 'İcra Kurulumuz', en: 'Executive Board' }, 'hakkimizda#icrakurulu'),
      webPage({ tr: 'Ödüllerimiz', en: 'Awards' }, 'hakkimizda#odullerimiz'),
      webPage({ tr: 'İnsan Kaynakları', en: 'Human Resources' }, 'insan-kaynaklari'),
      webPage(
        { tr: 'Bilgi Toplumu Hizmetleri', en: 'Information Society Services' },
        ServiceContainer.get('integrationMaps').urls.COMPANY_REGISTRY_URL,
      ),
      webPage({ tr: 'Kurumsal Satış', en: 'Corporate Sales' }, 'kurumsal-satis'),
    ],
  },
];

export const StoresMenuItems = (): MenuGroup[] => [
  {
    menuTitle: OUR_STORES,
    items: [
      {
        title: { tr: 'Mağazalarımız', en: 'Our Stores' },
        navigationParams: { routeName: 'Stores', params: { title: { tr: 'Mağazalar', en: 'Stores' } } },
      },
      webPage(inBoth('Franchise'), 'franchising'),
    ],
  },
];

export const SupportMenuItems = (): MenuGroup[] => [
  {
    menuTitle: [SUPPORT],
    items: [
      { title: FAQ, navigationParams: { routeName: 'Faq', params: { title: FAQ } } },
      {
        title: { tr: 'Sözleşmeler', en: 'Agreements' },
        navigationParams: { routeName: 'Agreements', params: { title: NO_TITLE } },
      },
      webPage({ tr: 'İletişim', en: 'Contact' }, 'iletisim'),
    ],
  },
];
