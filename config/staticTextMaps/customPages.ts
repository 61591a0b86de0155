import { settings } from '@/config/settings';

const onShop = (path: string) => new URL(path, settings.BASE_URL).href;

/** The side menu's own links: a route of the app, or a page of the shop. */
export const customPages = {
  PAGES: [
    {
      routeName: 'ProductList',
      label: { tr: 'YENİ ÜRÜNLER', en: 'NEW PRODUCTS' },
      params: { url: 'yeni-urunler', title: { tr: 'Yeni Ürünler', en: 'New Products' } },
    },
    { url: onShop('/stores/'), title: { tr: 'MAĞAZALAR', en: 'STORES' }, label: { tr: 'MAĞAZALAR', en: 'STORES' } },
    { url: onShop('/magazines'), title: { tr: 'DERGİ', en: 'MAGAZINES' }, label: { tr: 'DERGİ', en: 'MAGAZINES' } },
    {
      url: onShop('/sss'),
      title: { tr: 'SIKÇA SORULAN SORULAR', en: 'Frequently Asked Questions' },
      label: { tr: 'SIKÇA SORULAN SORULAR', en: 'Frequently Asked Questions' },
    },
    {
      routeName: 'Contact',
      label: { tr: 'BİZE ULAŞIN', en: 'Contact Us' },
      params: { title: { tr: 'İletişim', en: 'Communications' } },
    },
  ],
} as const;
