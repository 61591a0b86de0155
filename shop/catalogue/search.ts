/*
 * Finds pages and categories by typed text. The words and codes of every page are gathered once,
 * at load, so a search only compares strings. `searchPages` serves the lists, and `suggestions`
 * builds on it for the search box. Both sides go through `fold`, without which typed and stored
 * words wouldn't be comparable.
 */
import { fold, LANGUAGES, type Text } from '@/shop/values/text';
import { PAGES, sizesOf } from './catalogue';
import { CATEGORIES, type Category } from './categories';
import { INDEX } from './data/pictureIndex';
import type { Product } from './product';
import { priceFields, productType } from './productJson';

const SUGGESTIONS = 6;

/**
 * Whatever is neither letter nor digit separates words, so "Easy-Iron" counts as two. A text
 * without either gives an empty list.
 */
const wordsOf = (text: string) => fold(text).match(/[\p{L}\p{N}]+/gu) ?? [];

/**
 * Takes the words of all languages together, so a search works whichever one the shopper types. A
 * missing text becomes an empty string in `join` and adds no word.
 */
const allWords = (texts: (Text | undefined)[]) =>
  wordsOf(texts.flatMap((text) => LANGUAGES.map((language) => text?.[language])).join(' '));

/** Every typed word must begin one of the words. */
const beginsWords = (typed: string[], words: string[]) =>
  typed.length > 0 && typed.every((start) => words.some((word) => word.startsWith(start)));

const entryOf = (page: Product) => {
  const { name, colour, family, model, brand } = page;
  // A set has no model, so it is found by its name, brand and codes, and by its colour if it has
  // one.
  const about = model ? [model.material, INDEX.kinds[model.kind], INDEX.departments[model.department]] : [];
  return {
    page,
    words: [...allWords([name, colour?.label, INDEX.families[family ?? '']?.name, ...about]), ...wordsOf(brand.label)],
    // Scanners drop the leading 0 of a barcode.
    codes: [page, ...sizesOf(page)]
      .flatMap(({ sku, baseCode, barcode }) => [sku, baseCode, barcode, barcode.replace(/^0/, '')])
      .map(fold),
  };
};

const ENTRIES = PAGES.map(entryOf);

export const searchPages = (text: string) => {
  // A code must match as a whole, while words match by their beginnings: "lin dre" finds a page
  // with "linen" and "dress" among its words, in either order.
  const [code, typed] = [fold(text.trim()), wordsOf(text)];
  return ENTRIES.filter(({ words, codes }) => codes.includes(code) || beginsWords(typed, words)).map(({ page }) => page);
};

const categoryEntry = ({ id, name, url, ancestors }: Category) => ({
  label: name,
  url,
  extra: { category_id: id, parent_categories: ancestors.map((ancestor) => ancestor.name) },
});

const productEntry = (page: Product) => ({
  label: page.name,
  url: page.url,
  extra: { product_type: productType(page), image: page.pictures[0] ?? null, ...priceFields(page) },
});

export const suggestions = (text: string) => {
  const categories = CATEGORIES.filter(({ name }) => beginsWords(wordsOf(text), allWords([name])));
  // Keeps the first page for each base code, so that colours sharing one appear once. This has to
  // happen before the cut to six, or the colours of one model could fill all the places.
  const models = searchPages(text).filter(
    (page, index, all) => all.findIndex(({ baseCode }) => baseCode === page.baseCode) === index,
  );
  return [
    { suggestion_type: 'Category', entries: categories.slice(0, SUGGESTIONS).map(categoryEntry) },
    { suggestion_type: 'Product', entries: models.slice(0, SUGGESTIONS).map(productEntry) },
  ].filter(({ entries }) => entries.length > 0);
};
