/** Fills each {%name%}. A value that is missing, false or 0 leaves nothing, so a count is handed over as a text. */
export const textGenerator = (text: string, parameters: Record<string, unknown> = {}) =>
  text.replace(/\{%(.*?)%\}/g, (_placeholder, name: string) => String(parameters[name.trim()] || ''));

const EMOJI = /[\u2011-\u27BF\uE000-\uF8FF\u{1F000}-\u{1F7FF}\u{1F910}-\u{1F9FF}]/gu;

export const removeEmoji = (text: string) => text.replace(EMOJI, '');
/** @edition */
export const isContainsEmoji = (text: string) => removeEmoji(text) !== text;

export const isOnlyContainsSpace = (text: string) => !text.trim();
export const removeNotNumbers = (text: string) => text.replace(/\D/g, '');

/** Only what a name is made of: Turkish and English letters, and blanks. */
export const alphabetic = (text: string) => text.replace(/[^a-zA-ZçÇğĞıİöÖşŞüÜ ]/g, '');

/** "iç giyim" → "İç Giyim": the shop's words are Turkish whatever the phone speaks. */
export const upperCaseFirst = (text: string) =>
  text.replace(
    /(^|\s)(.)/g,
    (_start, blank: string, letter: string) => blank + (letter === 'i' ? 'İ' : letter.toLocaleUpperCase()),
  );

export const removeFirst = (text: string, mark: string) => (text.startsWith(mark) ? text.slice(mark.length) : text);
export const removeLast = (text: string, mark: string) => (text.endsWith(mark) ? text.slice(0, -mark.length) : text);

/** Undoes percent-encoding. What can't be decoded ("%50 indirim") wasn't encoded. */
export const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** In a query, "+" stands for a blank. */
export const decodedQueryText = (text: string) => decoded(text.replaceAll('+', ' '));

/** @edition The replacement is taken as it is: "$&" in it is no pattern. */
export const replaceAll = (text: string | null | undefined, search: string, replacement: string) =>
  text ? text.split(search).join(replacement) : '';

/** A missing part takes its separator with it. */
export const joined = (separator: string, ...parts: (string | number | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);
