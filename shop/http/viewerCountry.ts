/** A real shop knows the country by the IP address. This one guesses it, so that an English reader starts in English. */
export const viewerCountry = (acceptLanguage = '') => {
  const languages = acceptLanguage.split(',').map((entry) => entry.trim().split(/[-;]/)[0]?.toLowerCase() ?? '');
  return languages.some((language) => ['', '*', 'tr'].includes(language)) ? 'TR' : 'US';
};
