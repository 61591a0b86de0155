/*
 * Builds the app's campaign page from a list of campaigns. The dates are kept as day offsets and
 * become real ones only when the widget is requested, because they count from the start of the
 * current run. `campaignItem` turns each entry into the field names and wrapping that widgets use,
 * and fills in the defaults for campaigns without dates, picture or direction.
 */
import type { Run } from '@/shop/state';
import { type Address, absolute } from '@/shop/values/address';
import { daysFrom } from '@/shop/values/dates';
import { type Text, t } from '@/shop/values/text';
import { banner, INK, item, type Widgets } from './fields';

/**
 * The numeric keys make `keyof typeof GROUPS` a mix of numbers and strings, so a campaign writes
 * `2` but `'b'`. The item sends both as strings.
 */
const GROUPS = { b: t('Aksesuar', 'Accessories'), 2: t('Ev', 'Home'), a: t('Çocuk', 'Children'), 1: t('Giyim', 'Clothing') };

interface Campaign {
  group: keyof typeof GROUPS;
  /**
   * Name without its prefix: `bags` leads to `banners/campaign-bags.jpg`. Without one, the item
   * has no `kwargs` at all.
   */
  picture?: string;
  /** First and last day, counted from the shop's start. */
  days?: [number, number];
  title: Text;
  description: Text;
  /**
   * A path within the shop for product lists, and an absolute address where `direction` is set.
   */
  link: string | Address;
  /**
   * Left out for a product list. Its presence also changes the button's text from START SHOPPING
   * to READ MORE.
   */
  direction?: 'WebViewPages' | 'Linking';
}

/**
 * Nothing filters or sorts this list, so clients get all of it in this order, including the
 * shirts, whose days `[-40, -10]` ended before the start, and the cushions, whose `[14, 28]` begin
 * two weeks after it. The bags have no dates and the Derin campaign has no picture, so clients
 * must cope with either being absent.
 */
const CAMPAIGNS: Campaign[] = [
  {
    group: 'b',
    picture: 'bags',
    title: t('Çantada Yeni Sezon', 'New Season Bags'),
    description: t('Yeni çantalarımız dergimizin bu sayısında.', 'See our new bags in this issue of our magazine.'),
    link: absolute('/magazines/'),
    direction: 'Linking',
  },
  {
    group: 2,
    picture: 'towels',
    days: [-5, 25],
    title: t('Üçüncü Havlu Bizden', 'The Third Towel Is Free'),
    description: t('Üç havlu alın, en ucuzunu biz ödeyelim.', 'Take three towels and the cheapest is on us.'),
    link: '/ev-tekstili/havlu/',
  },
  {
    group: 'a',
    picture: 'children',
    days: [-2, 12],
    title: t('Çocuklara Bayram', 'Treats for Kids'),
    description: t('Bayramlıklar raflarda.', 'Holiday outfits have arrived.'),
    link: '/cocuk/',
  },
  {
    group: 1,
    picture: 'dresses',
    days: [-10, 30],
    title: t('Elbisede %20', '20% Off Dresses'),
    description: t(
      'Bütün elbiselerde sepette %20 indirim. İndirim, ürün sepete eklendiğinde kendiliğinden uygulanır; kod girmeniz gerekmez. Fiyatı düşmüş elbiselerde de geçerlidir ve kuponlarla birlikte kullanılabilir. İadelerde indirimli tutar geri ödenir. Kampanya stoklarla sınırlıdır; yalnızca internet mağazamızda ve uygulamamızda geçerlidir.',
      '20% off all dresses in the basket. The discount is applied as soon as a dress is added; no code is needed. It also holds for reduced dresses and can be combined with coupons. Returns are refunded at the discounted amount. While stocks last, in our web shop and our app only.',
    ),
    link: '/kadin/elbise/',
  },
  {
    group: 1,
    picture: 'shirts',
    days: [-40, -10],
    title: t('İkinci Gömlek Yarı Fiyatına', 'Second Shirt at Half Price'),
    description: t('İki gömlek alın, birinin yarısını ödeyin.', 'Take two shirts and pay half for one.'),
    link: '/kadin/gomlek/',
  },
  {
    group: 1,
    picture: 'knitwear',
    days: [-3, 20],
    title: t('Trikoda Sezon Fırsatı', 'Knitwear Offer'),
    description: t('Hırka ve süveterlerde %30’a varan indirim.', 'Up to 30% off cardigans and vests.'),
    link: '/kadin/triko/?sorter=price',
  },
  {
    group: 2,
    picture: 'cushions',
    days: [14, 28],
    title: t('İki Kırlent Bir Fiyata', 'Two Cushions for One'),
    description: t('Koltuğunuz çok yakında yenileniyor.', 'A new look for your sofa, very soon.'),
    link: '/ev-tekstili/kirlent/',
  },
  {
    group: 2,
    picture: 'bedding',
    days: [-7, 14],
    title: t('Nevresimde İndirim', 'Savings on Bedding'),
    description: t('Yeni takımınız yıllarca dayansın: bakım rehberimizi okuyun.', 'Make your new set last: read our care guide.'),
    link: absolute('/keten-bakim-rehberi/'),
    direction: 'WebViewPages',
  },
  {
    group: 'b',
    days: [-1, 9],
    title: t('Derin Çantalarda %10', '10% Off Derin Bags'),
    description: t('Deri ve kanvas çantalarda sepette %10 indirim.', '10% off leather and canvas bags in the basket.'),
    link: '/canta/?marka=derin',
  },
];

/**
 * The last day counts in full, because the end is set to 23:59:59: `[-5, 25]` runs from five days
 * before the start to the end of the 25th day after it. Without `days` both dates are undefined,
 * and JSON leaves such fields out. The link's kind travels in `checked`, where a campaign without
 * a direction gets `ProductList`.
 */
const campaignItem = ({ startedAt }: Run, { group, picture, days, title, description, link, direction }: Campaign) =>
  item(
    {
      group_key: String(group),
      group_title: GROUPS[group],
      start_date: days && daysFrom(startedAt, days[0]),
      end_date: days && daysFrom(startedAt, days[1], '23:59:59'),
      title,
      title_color: INK,
      description,
      description_color: INK,
      next_button_color: INK,
      button_link: link,
      checked: direction ?? 'ProductList',
      button_text: direction ? t('İNCELE', 'READ MORE') : t('ALIŞVERİŞE BAŞLA', 'START SHOPPING'),
      button_text_color: INK,
      button_color: INK,
    },
    picture ? { image: banner(`campaign-${picture}`) } : undefined,
  );

/**
 * A function and not a ready object, since the dates need the run's start; the widget route calls
 * it with the run.
 */
export const campaignWidgets: Widgets = {
  'mobile-campaigns-page': (run: Run) => ({ campaigns: CAMPAIGNS.map((campaign) => campaignItem(run, campaign)) }),
};
