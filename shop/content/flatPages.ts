/*
 * Holds the shop's plain information pages as data: an address, a title in two languages, a body
 * and, where needed, a script. The small helpers build the recurring pieces of markup, and the
 * records put them together once, when the module loads. The routes module then serves each record
 * through `flatPage`, and the pretty-URL records list the same addresses under `flatpage`, so a
 * page added to the array is routed and resolvable without further work.
 */
import { pageByKey } from '@/shop/catalogue/catalogue';
import { tiles } from '@/shop/catalogue/pages';
import { type Content, html } from '@/shop/pages/html';
import { type Text, t } from '@/shop/values/text';
import { TOPICS } from './questions';
import { banner } from './widgets/fields';
import { STORY } from './widgets/service';

/**
 * One page. Its `url` must start and end with a slash, since the pretty-URL lookup compares it
 * with a path brought into that form; `/sss` would not be found there.
 */
export interface FlatPage {
  url: string;
  /**
   * Used twice by `flatPage`, as the page's title and as its `<h1>`, so a body starts without a
   * main heading of its own.
   */
  title: Text;
  /**
   * May be nested lists: the questions page gives one list per topic, holding a heading and a
   * further list of answers.
   */
  body: Content;
  script?: Content;
}

const paragraph = (tr: string, en: string) => html`<p>${t(tr, en)}</p>`;
/**
 * Takes the bare name, so `company` becomes `banners/company.jpg`. The empty `alt` marks the
 * picture as decoration, which screen readers skip.
 */
const picture = (name: string) => html`<img src="${banner(name)}" alt="">`;
/**
 * Takes only the part before the @ sign and writes the address twice, as the link's target and as
 * its visible text.
 */
const mail = (name: string) => html`<p><a href="mailto:${name}@example.com">${name}@example.com</a></p>`;
/**
 * The `id` is also a link target: `/hakkimizda/#odullerimiz` scrolls to the awards, so renaming
 * one breaks such links.
 */
const section = (id: string, title: Text, text: Text) => html`<section id="${id}"><h2>${title}</h2><p>${text}</p></section>`;

/**
 * Looked up once and used for the tile as well as for both ways of adding to the basket, so the
 * product shown is the one that gets added.
 */
const cushion = pageByKey('linen-cushion-terracotta');
/**
 * Shared by the guide itself and the blog's link to it. The linen landing widget writes out the
 * same words, so a new title has to be changed there too.
 */
const CARE_GUIDE = t('Keten Bakım Rehberi', 'Linen Care Guide');

/**
 * The care guide's script has two paths. Inside the app's web view or a frame, it posts an
 * `addToBasket` message to the host and shows the note at once, without waiting for an answer. In
 * an ordinary browser window it first fetches a CSRF token, sends that as a header with the basket
 * request, and shows the note only after this request has succeeded. The product's `pk` is written
 * into the script when the module loads. The questions page is derived from `TOPICS`, so its texts
 * are edited there.
 */
export const FLAT_PAGES: FlatPage[] = [
  {
    url: '/hakkimizda/',
    title: t('Hakkımızda', 'About Us'),
    body: [
      picture('company'),
      html`<p>${STORY}</p>`,
      section(
        'misyonvizyon',
        t('Misyon ve Vizyon', 'Mission and Vision'),
        t(
          'Az ama iyi üretmek; her dolapta yıllarca kalan parçalar dikmek.',
          'To make little and make it well: pieces that stay for years.',
        ),
      ),
      section(
        'icrakurulu',
        t('İcra Kurulu', 'Executive Board'),
        t(
          'Nil Örnek (başkan), Deniz Örnek (tasarım), Can Deneme (mağazalar).',
          'Nil Örnek (chair), Deniz Örnek (design), Can Deneme (stores).',
        ),
      ),
      section(
        'odullerimiz',
        t('Ödüllerimiz', 'Our Awards'),
        t(
          'Tasarım, sürdürülebilirlik ve müşteri memnuniyeti dallarında 14 ödül.',
          '14 awards for design, sustainability and service.',
        ),
      ),
    ],
  },
  {
    url: '/insan-kaynaklari/',
    title: t('İnsan Kaynakları', 'Careers'),
    body: [
      paragraph(
        'Mağazalarımız ve atölyemiz için çalışma arkadaşları arıyoruz.',
        'We are looking for colleagues in our stores and our atelier.',
      ),
      mail('kariyer'),
    ],
  },
  {
    url: '/kurumsal-satis/',
    title: t('Kurumsal Satış', 'Corporate Sales'),
    body: [
      paragraph(
        'Oteller ve ofisler için logolu havlu, nevresim ve hediye hazırlıyoruz.',
        'We make towels, bedding and gifts with your logo.',
      ),
      mail('kurumsal'),
    ],
  },
  {
    url: '/franchising/',
    title: t('Franchising'),
    body: [
      paragraph(
        'Şehrinizde bir mağaza açmak isterseniz bize yazın.',
        'Write to us if you would like to open a store in your city.',
      ),
      mail('bayilik'),
    ],
  },
  {
    url: '/iletisim/',
    title: t('İletişim', 'Contact'),
    body: [
      paragraph('Hafta içi 09:00 - 18:00 arasında yanınızdayız.', 'We are here for you on weekdays from 09:00 to 18:00.'),
      html`<p><a href="tel:08500000000">0850 000 00 00</a></p>`,
      mail('musteri'),
      html`<p>Örnek Mahallesi, Deneme Caddesi No: 1, İstanbul</p>`,
    ],
  },
  {
    url: '/qel-blog/',
    title: t('Blog'),
    body: [
      picture('list-linen'),
      html`<h2><a href="/keten-bakim-rehberi/">${CARE_GUIDE}</a></h2>`,
      paragraph('Keten nasıl yıkanır, nasıl kurutulur?', 'How should linen be washed and dried?'),
      picture('list-winter'),
      html`<h2><a href="/kadin/kaban/">${t('Kışa Hazırlık', 'Ready for Winter')}</a></h2>`,
      paragraph('İyi bir kaban on kış giyilir.', 'A good coat lasts ten winters.'),
    ],
  },
  {
    url: '/magazines/',
    title: t('Dergi', 'Magazine'),
    body: [
      picture('campaign-bags'),
      paragraph(
        'Bu sayıda: derinin atölyedeki yolculuğu ve sezonun çantaları.',
        'In this issue: leather’s way through the atelier, and the season’s bags.',
      ),
      tiles(['leather-bag-camel', 'canvas-tote-ecru'].map(pageByKey)),
    ],
  },
  {
    url: '/sss/',
    title: t('Sıkça Sorulan Sorular', 'Frequently Asked Questions'),
    body: TOPICS.map(({ title, questions }) => [
      html`<h2>${title}</h2>`,
      questions.map(([question, answer]) => html`<details class="card"><summary>${question}</summary><p>${answer}</p></details>`),
    ]),
  },
  {
    url: '/keten-bakim-rehberi/',
    title: CARE_GUIDE,
    body: [
      paragraph(
        'Keteni 30 derecede yıkayın, gölgede kurutun ve nemliyken ütüleyin.',
        'Wash linen at 30 degrees, dry it in the shade and iron it damp.',
      ),
      tiles([cushion]),
      html`<button type="button" id="add">${t('Sepete Ekle', 'Add to Basket')}</button>
<p role="status"><span id="added" hidden>${t('Ürün sepetinize eklendi.', 'The product was added to your basket.')}</span></p>`,
    ],
    script: html`$('#add').on('click', () => {
  const show = () => $('#added').prop('hidden', false);
  if (window.ReactNativeWebView || window.parent !== window) {
    shop.post({ type: 'addToBasket', payload: { pk: ${cushion.pk}, quantity: 1 } });
    show();
  } else {
    $.getJSON('/csrf_token/')
      .then(({ csrf_token }) =>
        $.post({ url: '/baskets/basket/', headers: { 'x-csrftoken': csrf_token }, contentType: 'application/json', data: '{"product": ${cushion.pk}}' }))
      .then(show);
  }
});`,
  },
  {
    // Stands in for the retailer's entry in the public company registry.
    url: '/bilgi-toplumu-hizmetleri/',
    title: t('Bilgi Toplumu Hizmetleri', 'Information Society Services'),
    body: [
      paragraph('Ticaret unvanı: Belisa Nilo A.Ş.', 'Registered name: Belisa Nilo A.Ş.'),
      paragraph('Ticaret sicil numarası: 000000', 'Trade registry number: 000000'),
      html`<p>Örnek Mahallesi, Deneme Caddesi No: 1, İstanbul</p>`,
    ],
  },
];
