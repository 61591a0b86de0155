import { Address } from './address';
import { isoTime } from './dates';
import { type Language, Text } from './text';

export interface Reader {
  language: Language;
  /** The shop's origin as the client knows it, without a final slash. */
  origin: string;
}

/** Texts, addresses and dates as this reader gets them; everything else as it is. */
export const render = (value: unknown, { language, origin }: Reader) => {
  if (value instanceof Text) return value[language];
  if (value instanceof Address) return origin + value.path;
  return value instanceof Date ? isoTime(value) : value;
};

export const renderJson = (data: unknown, reader: Reader) =>
  // A date has turned itself into a text before the replacer sees it, so the value is taken from its holder.
  JSON.stringify(data, function (this: Record<string, unknown>, key) {
    return render(this[key], reader);
  });
