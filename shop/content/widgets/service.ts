/*
 * Provides the widgets around the shop's service: delivery notes, legal documents, the loyalty
 * club, questions and the company's portrait. Texts used more than once are prepared first and
 * then placed into the widgets, each in the wrapping its own layout needs. All of it is built at
 * load and is the same for each request.
 */
import { AGREEMENTS, documentFile, FAST_SIGN_IN_CONSENTS } from '@/shop/content/documents';
import { TOPICS } from '@/shop/content/questions';
import { media } from '@/shop/values/address';
import { t } from '@/shop/values/text';
import { banner, files, INK, item, plain, SLATE, tagged, type Widgets } from './fields';

const GREY = '#616260';
/**
 * Shown by two widgets. The delivery answer in `TOPICS` names the same limit in its own words, so
 * both must change together.
 */
const FREE_DELIVERY = t('1.500 TL üzeri kargo bedava', 'Free delivery from 1,500 TL');

/**
 * Keeps the field names and swaps each entry for the address of its file. Only the first element
 * of an entry, the document's name, is used. The consents for fast sign-in pass through here too,
 * so they must have the same shape as `AGREEMENTS`.
 */
const addressesOf = (documents: typeof AGREEMENTS) =>
  Object.fromEntries(Object.entries(documents).map(([field, [name]]) => [field, media(documentFile(name))]));

/**
 * Flattens the topics into one list in which each question carries its topic's title: four topics
 * of three questions give twelve entries. Two widgets read it. The answers are wrapped in `<p>`
 * here, whereas the web page takes them bare from `TOPICS` and adds its own.
 */
const questions = TOPICS.flatMap(({ title, questions }) =>
  questions.map(([question, answer]) => ({ title, question, answer: tagged('p', answer) })),
);

/**
 * Two separate items, each with its own pictures. Several texts are HTML, some through `tagged`
 * and some written out, while others such as `bottom_text_title` are plain, so a change should
 * keep the form of its field. The point ranges are only wording; nothing here computes a level
 * from them.
 */
const loyalty = {
  banner: item(
    { banner_text: t('Carvelle’e hoş geldiniz', 'Welcome to Carvelle'), button_text: t('ÜYE OL', 'JOIN') },
    { mobile_image: banner('loyalty-welcome') },
  ),
  loyalty_nilo_club: item(
    {
      top_text_title: tagged('b', t('Carvelle nedir?', 'What is Carvelle?')),
      top_text_desc: tagged(
        'p',
        t('Her alışverişinizde puan kazandıran kulübümüz.', 'Our club, in which every purchase earns points.'),
      ),
      bottom_text_title: t('Nasıl üye olurum?', 'How do I join?'),
      bottom_text_desc: tagged(
        'p',
        t('Profilinizden tek adımda, ücretsiz.', 'From your profile, in one step and free of charge.'),
      ),
      advantage_title: tagged('b', t('Avantajlar', 'Benefits')),
      advantage_desc: t(
        '<ul><li>Doğum günü hediyesi</li><li>İndirimlere erken erişim</li><li>Ücretsiz tadilat</li></ul>',
        '<ul><li>A birthday gift</li><li>Early access to sales</li><li>Free alterations</li></ul>',
      ),
      rose_title: '<b>Rose</b>',
      rose_desc: tagged('p', t('0 - 999 puan', '0 - 999 points')),
      silver_title: '<b>Silver</b>',
      silver_desc: tagged('p', t('1.000 - 4.999 puan', '1,000 - 4,999 points')),
      gold_title: '<b>Gold</b>',
      gold_desc: tagged('p', t('5.000 puan ve üzeri', '5,000 points and more')),
      extra_text: t('<p>Puanlar 12 ay geçerlidir.</p><p><br></p>', '<p>Points last for 12 months.</p><p><br></p>'),
      extra_text_2: tagged('p', t('Mağazada da kullanılır.', 'They can be spent in our stores too.')),
    },
    {
      mobile_image: banner('loyalty-about'),
      rose_image: banner('loyalty-rose'),
      silver_image: banner('loyalty-silver'),
      gold_image: banner('loyalty-gold'),
      extra_image: banner('loyalty-birthday'),
      extra_image_2: banner('loyalty-stores'),
    },
  ),
};

/**
 * Kept free of markup because both users add their own paragraph: the About Us page and the
 * `mobile-corporate` widget.
 */
export const STORY = t(
  'Hikâyemiz 1985’te İstanbul’da, iki dikiş makineli bir atölyede başladı. Bugün de doğal kumaşlardan, yıllarca kullanılacak giysiler ve ev tekstili dikiyoruz.',
  'Our story began in İstanbul in 1985, in a workshop with two sewing machines. We still make clothes and home textiles from natural fabrics, to be used for years.',
);

/**
 * The two document widgets differ in shape: `kvkk-file` holds one item with an empty value and all
 * addresses in its `kwargs`, while `kvkk-pdf` has a separate field for each document. In
 * `qel-contact-faq` a subtitle belongs to its general title only by equal text, which holds
 * because both come from `TOPICS`. Flags and counts, such as `show` and `store_count`, are sent as
 * strings.
 */
export const serviceWidgets: Widgets = {
  'mobile-text-icon-banner': {
    ...plain({ label: FREE_DELIVERY, label_color: GREY, background_color: '#f3efed', font_family: 'primaryRegular' }),
    ...files({ icon: media('icons/truck.png') }),
  },
  'mobile-header-text-banner': plain({ label: FREE_DELIVERY }),
  'qel-product-opportunity': {
    ...files({ opportunity_image: media('icons/gift.png') }),
    ...plain({ opportunity_text: t('Carvelle üyelerine 2 kat puan', 'Double points for Carvelle members') }),
  },
  'zuventa-mobile': plain({ show: 'true' }),
  'kvkk-file': { kvkk_items: item({}, addressesOf(FAST_SIGN_IN_CONSENTS)) },
  'kvkk-pdf': files(addressesOf(AGREEMENTS)),
  'qel-loyalty-content': loyalty,
  faq: {
    ...plain({ category_color: SLATE }),
    faq: questions.map(({ title, question, answer }) =>
      item({ category: title, question, question_color: INK, answer, answer_color: GREY }),
    ),
  },
  'qel-contact-faq': {
    general_titles: TOPICS.map(({ title }) => item({ title })),
    subtitles: questions.map(({ title, question, answer }) =>
      item({ general_title: title, subtitle: question, content: answer }),
    ),
  },
  'mobile-corporate': {
    ...files({ image: banner('company') }),
    ...plain({
      image_title: t('1985’ten beri', 'Since 1985'),
      store_count: '25',
      country_count: '2',
      award_count: '14',
      text: tagged('p', STORY),
    }),
  },
};
