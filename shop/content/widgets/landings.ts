/*
 * Defines the two landing pages that the teasers of the home page open. Each has a list of tiles,
 * built by `tile` from a picture, a label and a link, and below it a title and a description
 * wrapped by `plain`. The products are looked up when the module loads, so their tiles take name
 * and address from the catalogue.
 */
import { pageByKey } from '@/shop/catalogue/catalogue';
import { absolute } from '@/shop/values/address';
import { type Text, t } from '@/shop/values/text';
import { banner, item, plain, toList, toProduct, type Widgets } from './fields';

/**
 * The link's fields are spread in beside the label, so a tile can lead to a product, a list or a
 * web page. The picture name gets a prefix: `knit` becomes `banners/landing-tile-knit.jpg`.
 */
const tile = (picture: string, label: Text, link: object) =>
  item({ label, ...link }, { image: banner(`landing-tile-${picture}`) });

/**
 * The keys must equal the `widget_slug` values in the `home-landing` widget, or a teaser leads
 * nowhere. The fabric care tile spells out its link because it opens a web page: that takes an
 * absolute address and the direction `WebViewPages`, which neither link helper gives.
 */
export const landingWidgets: Widgets = {
  'landing-atolye': {
    items: [
      tile('meadow', t('Çayır Çiçekleri', 'Meadow Flowers'), toProduct(pageByKey('meadow-dress-pine'))),
      tile('buttons', t('Doğal Düğmeler', 'Natural Buttons'), toProduct(pageByKey('button-cardigan-terracotta'))),
      tile('leather', t('Deri', 'Leather'), toList('/canta/', t('Çanta', 'Bags'))),
      tile('knit', t('Örgü', 'Knits'), toList('/kadin/triko/', t('Triko', 'Knitwear'))),
    ],
    ...plain({
      desc_title: t('Atölyenin hikâyesi', 'The story of the atelier'),
      desc: t(
        'Her parça elde işlenir. Desenlerimiz önce suluboyayla kâğıda çizilir, sonra kumaşa geçer. Kalıplar aynı masada, kırk yıldır aynı özenle çıkarılır. Bir elbise atölyeden ayrılmadan önce on iki çift elden geçer: biri keser, biri teyeller, biri iliklerini açar. Artan kumaşları atmayız; onlardan çanta astarı ve kırlent yaparız. Az sayıda dikeriz, çünkü her parçanın yıllarca giyilmesini, sonra da bir başkasına kalmasını isteriz.',
        'Every piece is worked by hand. Our prints begin as watercolours on paper before they reach the cloth. Patterns are cut at the same table, with the same care, as forty years ago. A dress passes through twelve pairs of hands before it leaves the atelier: one cuts, one tacks, one opens the buttonholes. Offcuts become bag linings and cushions. We sew in small numbers, because we want each piece to be worn for years and then handed on.',
      ),
    }),
  },
  'landing-keten': {
    items: [
      tile('linen', t('Keten', 'Linen'), toList('/list/?search_text=keten', t('Keten', 'Linen'))),
      tile('sateen', t('Kumaş Bakımı', 'Fabric Care'), {
        url: absolute('/keten-bakim-rehberi/'),
        url_direction: 'WebViewPages',
        page_title: t('Keten Bakım Rehberi', 'Linen Care Guide'),
      }),
    ],
    ...plain({
      desc_title: t('Neden keten?', 'Why linen?'),
      desc: t(
        'Az suyla yetişir, serin tutar ve her yıkamada daha da yumuşar.',
        'It needs little water, keeps you cool and softens with every wash.',
      ),
    }),
  },
};
