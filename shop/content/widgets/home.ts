import { pageByKey } from '@/shop/catalogue/catalogue';
import { type Address, absolute, media } from '@/shop/values/address';
import { type Text, t } from '@/shop/values/text';
import { banner, files, INK, item, plain, SLATE, toList, toProduct, WHITE, type Widgets } from './fields';

const ELEMENTS = [
  ['slider_banner', 'home-slider'],
  ['text_banner', 'home-text'],
  ['twin_banner', 'home-twin'],
  ['single_banner', 'home-single'],
  ['home_banner', 'home-banner'],
  ['categories', 'home-categories'],
  ['video_banner', 'home-video'],
  ['landing_page', 'home-landing'],
  ['wis_banner', 'Home'],
  // Two gaps that clients must bear: a type that they don't know, and content that has been deleted.
  ['countdown_banner', 'home-countdown'],
  ['single_banner', 'home-deleted'],
  ['text_banner', 'home-outfit-text'],
  ['home_banner', 'home-outfit'],
  ['categories', 'home-shortcuts'],
];

const slide = (picture: string, [label, label2, desc]: Text[], more: object) =>
  item(
    { label, label2, desc, label_color: INK, description_color: INK, video_url: null, ...more },
    { image: banner(`slider-${picture}`) },
  );

const BUTTON = { button_text: t('KEŞFET', 'DISCOVER'), button_color: SLATE, button_text_color: SLATE };

const SLIDES = [
  slide(
    'linen',
    [t('Keten', 'Linen'), t('Zamanı', 'Season'), t('Hafif kumaşlar, canlı renkler', 'Light fabrics, lively colours')],
    {
      ...BUTTON,
      ...toList('/yaz-koleksiyonu/', t('Yaz Koleksiyonu', 'Summer Collection')),
    },
  ),
  slide(
    'linen',
    [t('Yazın', 'Light as'), t('Hafifliği', 'Summer'), t('Rüzgârla dans eden elbiseler', 'Dresses that dance in the wind')],
    {
      ...BUTTON,
      ...toList('/kadin/elbise/', t('Elbise', 'Dresses')),
      video_url: media('videos/slider-linen.mp4'),
    },
  ),
  slide(
    'knitwear',
    [t('Yumuşak', 'Soft'), t('Dokular', 'Knits'), t('Yeni trikolar çok yakında', 'New knitwear is coming soon')],
    {
      ...BUTTON,
      button_text: t('ÇOK YAKINDA', 'COMING SOON'),
      url_direction: 'None',
    },
  ),
  slide(
    'living',
    [t('Evin Yeni', 'New Colours'), t('Renkleri', 'at Home'), t('Kırlentler ve şallar', 'Cushions and throws')],
    toList('/ev-tekstili/kirlent/', t('Kırlent', 'Cushions')),
  ),
];

const heading = (label: Text) => plain({ label, label_color: SLATE, background_color: WHITE, font_family: 'primaryRegular' });

const tile = (title: Text, image: Address | undefined, link: object) =>
  item({ title, title_color: INK, page_title: title, ...link }, image && { image });

const listTile = (title: Text, picture: string, url: string) => tile(title, banner(picture), toList(url, title));

const wideBanner = (image: Address, title: Text, link: object) => ({
  ...files({ image }),
  ...plain({ title, title_color: INK, ...link }),
});

/** The screens to which no menu leads. */
const SHORTCUTS: [direction: string, title: Text, symbol: string | null][] = [
  ['Contact', t('Bize Yazın', 'Write to Us'), 'contact'],
  ['Languages', t('Dil Seçimi', 'Language'), 'language'],
  ['Refunds', t('İadelerim', 'My Returns'), 'returns'],
  ['OldOrders', t('Eski Siparişlerim', 'My Old Orders'), 'old-orders'],
  ['Email', t('E-posta Adresim', 'My E-mail'), 'email'],
  ['AccountSettings', t('Hesap Ayarları', 'Account Settings'), 'settings'],
  ['Help', t('Yardım', 'Help'), 'help'],
  ['Corporate', t('Kurumsal', 'Company'), 'company'],
  ['WebViewVideo', t('Kombin Videosu', 'Outfit Video'), 'video'],
  ['Faq', t('Sorular', 'Questions'), null],
];

const teaser = (widget_slug: string, picture: string, [page_title, title, desc]: Text[]) =>
  item(
    {
      image_title: page_title,
      image_title_color: WHITE,
      button_text: t('İNCELE', 'EXPLORE'),
      button_color: WHITE,
      button_text_color: WHITE,
      title,
      title_color: INK,
      desc,
      desc_color: INK,
      page_title,
      widget_slug,
    },
    { image: banner(picture) },
  );

const BESTSELLERS = t('Çok Satanlar', 'Bestsellers');
const outfit = pageByKey('set-linen-outfit');

export const homeWidgets: Widgets = {
  'mobile-widgets-0': { element: ELEMENTS.map(([widget_type, widget_slug]) => item({ widget_type, widget_slug, widget_id: 1 })) },
  'home-slider': { items: SLIDES },
  'home-text': heading(t('YENİ SEZON', 'NEW SEASON')),
  'home-twin': {
    twin_banner: [listTile(t('Kadın', 'Women'), 'twin-women', '/kadin/'), listTile(t('Erkek', 'Men'), 'twin-men', '/erkek/')],
  },
  'home-single': wideBanner(banner('single-home'), t('Ev Tekstili', 'Home Textiles'), { url: '/ev-tekstili/' }),
  'home-banner': wideBanner(banner('home-bestsellers'), BESTSELLERS, toList('/cok-satanlar/', BESTSELLERS)),
  'home-categories': {
    categories: [
      listTile(t('Elbise', 'Dresses'), 'category-dresses', '/kadin/elbise/'),
      listTile(t('Gömlek', 'Shirts'), 'category-shirts', '/kadin/gomlek/'),
      listTile(t('Triko', 'Knitwear'), 'category-knitwear', '/kadin/triko/'),
      listTile(t('Nevresim', 'Bedding'), 'category-bedding', '/ev-tekstili/nevresim/'),
      listTile(t('Kırlent', 'Cushions'), 'category-cushions', '/ev-tekstili/kirlent/'),
      listTile(t('Havlu', 'Towels'), 'category-towels', '/ev-tekstili/havlu/'),
    ],
  },
  'home-video': {
    items: [
      item(
        {
          label: t('KOMBİN ÖNERİLERİ', 'OUTFIT IDEAS'),
          desc: t('Yaz için üç kombin', 'Three outfits for summer'),
          url: 'video-yaz-kombin/',
        },
        { image: banner('video-outfits') },
      ),
    ],
  },
  'home-landing': {
    items: [
      teaser('landing-atolye', 'landing-atelier', [
        t('Atölyeden', 'The Atelier'),
        t('El Emeği', 'Made by Hand'),
        t('Bu sezonun işlemeli parçaları.', 'This season’s embroidered pieces.'),
      ]),
      teaser('landing-keten', 'landing-linen', [
        t('Ketenin Yolu', 'Linen’s Way'),
        t('Tarladan Dolaba', 'From Field to Wardrobe'),
        t('En sevdiğimiz kumaşın hikâyesi.', 'The story of our favourite fabric.'),
      ]),
    ],
  },
  'home-countdown': plain({ label: t('Sezon indirimine son üç gün', 'Three days until the sale') }),
  'home-outfit-text': heading(t('BİZİM SEÇİMİMİZ', 'OUR CHOICE')),
  'home-outfit': wideBanner(media('products/set-linen-outfit.jpg'), outfit.name, toProduct(outfit)),
  'home-shortcuts': {
    categories: SHORTCUTS.map(([url_direction, title, symbol]) =>
      tile(title, symbol ? media(`symbols/${symbol}.png`) : undefined, {
        url_direction,
        url: url_direction === 'WebViewVideo' ? absolute('/widgets/video-yaz-kombin/') : undefined,
      }),
    ),
  },
};
