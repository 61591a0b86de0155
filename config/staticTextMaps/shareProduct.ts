export const shareProduct = {
  SHARE_BRAND: { tr: 'Belisa Nilo', en: 'Belisa Nilo' },
  SHARE_TITLE: { tr: 'uygulamasında senin için bir şey buldum!', en: 'I found something for you on the app!' },
} as const;
