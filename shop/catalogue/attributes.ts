/*
 * Supplies what a product page says beyond name and price: badges, and sections of text as markup
 * in both languages. Both exported functions ask particularsOf first, so a single product can
 * differ from its model. A badge or section that does not apply gets no text, and a product
 * without a model has no sections at all.
 */
import { inBoth, type Language, t } from '@/shop/values/text';
import { MODELS } from './data/models';
import { particularsOf } from './data/particulars';
import type { Model } from './data/pictureIndex';
import type { Product } from './product';

/** Clients compare these words as they stand, so they are the same in both languages. */
export const badgesOf = ({ key, price, retailPrice }: Product) => {
  const { discountBadge, freeDelivery, augmented } = particularsOf(key);
  // A price of 750 against 1000 gives 25. The number alone does not show the badge; discountBadge
  // has to be set as well.
  const percent = Math.round(100 - (100 * price) / retailPrice);
  return {
    integration_ProductAtt15Desc: discountBadge && t(`%${percent}`, `${percent}%`),
    kargo_bedava_badge: freeDelivery && 'Evet',
    ar_available: augmented && 'True',
  };
};

const WORDS = {
  material: t('Kumaş', 'Material'),
  pattern: t('Desen', 'Pattern'),
  origin: t('Türkiye’de üretilmiştir', 'Made in Türkiye'),
};

/**
 * The first pattern that fits the Turkish name of the material wins, so the one that matches
 * anything must stay last. The patterns are case-sensitive.
 */
const CARE = [
  [/yün/, t('Soğuk suda elde yıkayın, sererek kurutun.', 'Wash by hand in cold water and dry flat.')],
  [/havlu/, t('60 derecede yıkayın, yumuşatıcı kullanmayın.', 'Wash at 60 degrees, without softener.')],
  [/keten/, t('30 derecede yıkayın, nemliyken ütüleyin.', 'Wash at 30 degrees and iron while damp.')],
  [/./, t('Benzer renklerle, ters çevirerek 30 derecede yıkayın.', 'Wash inside out at 30 degrees, with like colours.')],
] as const;

const facts = ({ key, material, pattern }: Model, language: Language) => {
  // One model has a link to a search inside its fabric, so this value can hold markup and not just
  // a word.
  const fabric =
    key === 'shirt-dress' ? `<a href="/list/?search_text=keten+elbise">${material[language]}</a>` : material[language];
  const lines = [
    `${WORDS.material[language]}: ${fabric}`,
    `${WORDS.pattern[language]}: ${pattern[language]}`,
    WORDS.origin[language],
  ];
  return `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`;
};

const contents = ({ kind, name }: Model) =>
  kind === 'bedding'
    ? t('<p>1 nevresim, 1 çarşaf, 2 yastık kılıfı</p>', '<p>1 duvet cover, 1 sheet, 2 pillowcases</p>')
    : t(`<p>1 adet ${name.tr}</p>`, `<p>1 × ${name.en}</p>`);

/** The sections of a product page, as markup. */
export const textsOf = ({ key, model }: Product) => {
  const { texts } = particularsOf(key);
  // Sets have no model and therefore end here.
  if (!model || texts === 'none') return {};
  // The first three entries of the row are the prices and the brand, which buildPage reads.
  const [, , , description, inEnglish] = MODELS[model.key] ?? [];
  const care = texts === 'without care' ? undefined : CARE.find(([material]) => material.test(model.material.tr))?.[1];
  return {
    aciklama: t(`<p>${description}</p>`, `<p>${inEnglish}</p>`),
    teknik_ozellik: inBoth((language) => facts(model, language)),
    paket_icerik: contents(model),
    bakim_talimati: care && inBoth((language) => `<p>${care[language]}</p>`),
  };
};
