/** What a link searches for, as a shopper reads it; nothing for a link that is no search. */
export const searchWordsOf = (address: string) => {
  const words = address.match(/search_text=(.*)/s)?.[1]?.replaceAll('+', ' ');
  try {
    return words && decodeURIComponent(words);
  } catch {
    return words;
  }
};
