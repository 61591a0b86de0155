/*
 * Builds the content of the `mobile-special-pages` widget once, when the module loads. Its banners
 * come from a small table of picture, title and address, and its categories are one flat list of
 * buttons. The grouping lies only in the data: a button belongs to the one whose name stands in
 * its `parent_category`.
 */
import type { Address } from '@/shop/values/address';
import { type Text, t } from '@/shop/values/text';
import { banner, INK, item, WHITE, type Widgets } from './fields';

/**
 * HOLIDAY and GIFTS serve both as a button's name and as the `parent_category` of the buttons
 * under it, so the two uses must keep the same text.
 */
const HOLIDAY = t('Tatil', 'Holiday');
const GIFTS = t('Hediye', 'Gifts');
const BEACH = t('Plaj', 'Beach');
const NEW_IN = t('Yeni Gelenler', 'New In');

/**
 * `picture` is only the end of the picture's name: 'holiday' becomes `banner('special-holiday')`.
 */
const BANNERS: [picture: string, title: Text, url: string][] = [
  ['holiday', HOLIDAY, '/plaj/'],
  ['office', t('Ofis', 'Office'), '/kadin/gomlek/'],
  ['new', NEW_IN, '/yeni-urunler/'],
  ['winter', t('Kışa Hazırlık', 'Ready for Winter'), '/kadin/kaban/'],
  ['gifts', t('Hediye Fikirleri', 'Gift Ideas'), '/ev-tekstili/'],
];

/**
 * `more` is spread last, so it can also replace the name and the two colours.
 */
const button = (name: Text, more: object = {}, pictures?: Record<string, Address>) =>
  item({ name, name_color: INK, button_color: '#e8e8e8', ...more }, pictures);

export const specialPageWidgets: Widgets = {
  'mobile-special-pages': {
    banners: BANNERS.map(([picture, title, url]) =>
      item({ url, title, image_title_color: INK }, { image: banner(`special-${picture}`) }),
    ),
    categories: [
      button(HOLIDAY),
      button(
        BEACH,
        {
          url: '/plaj/',
          parent_category: HOLIDAY,
          banner_image: 'list-beach.jpg',
          banner_title: BEACH,
          banner_title_color: WHITE,
          banner_text: t('Deniz için her şey', 'All for the seaside'),
          banner_text_color: WHITE,
        },
        { banner_image: banner('list-beach') },
      ),
      button(t('Yaz Koleksiyonu', 'Summer Collection'), { url: '/yaz-koleksiyonu/', parent_category: HOLIDAY }),
      button(t('Keten', 'Linen'), { url: '/list/?search_text=keten', parent_category: HOLIDAY }),
      button(GIFTS),
      button(t('Çanta', 'Bags'), { url: '/canta/', parent_category: GIFTS }),
      button(t('Battaniye', 'Throws'), { url: '/ev-tekstili/battaniye/', parent_category: GIFTS }),
      button(t('Küçük Hediyeler', 'Little Gifts'), { url: '/list/?price=0', parent_category: GIFTS }),
      button(NEW_IN, { url: '/yeni-urunler/' }),
      button(t('Çok Satanlar', 'Bestsellers'), { url: '/cok-satanlar/' }),
    ],
  },
};
