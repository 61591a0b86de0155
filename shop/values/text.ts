export const LANGUAGES = ['tr', 'en'] as const;
export type Language = (typeof LANGUAGES)[number];

/** Words in both languages. Answers and pages show them in the session's, wherever they stand. */
export class Text {
  constructor(
    readonly tr: string,
    readonly en: string,
  ) {}
}

export const t = (tr: string, en = tr) => new Text(tr, en);

/** A text put together from other texts: `inBoth((language) => `${name[language]} …`)`. */
export const inBoth = (words: (language: Language) => string) => t(words('tr'), words('en'));

/** Lower case without accents, so that "IŞIK", "ışık" and "isik" are one word. */
export const fold = (words: string) =>
  words
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replaceAll('ı', 'i');

export const slugOf = (words: string) => (fold(words).match(/[a-z0-9]+/g) ?? []).join('-');
