/** A text entry: one text for each language. */
export interface Translation {
  tr: string;
  en: string;
}
