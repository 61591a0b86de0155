export const languageConfig = [
  { name: 'Turkish', isDefault: true, isRTL: false, label: 'TR', code: 'tr', region: 'tr', key: 'tr' },
  { name: 'English', isDefault: false, isRTL: false, label: 'EN', code: 'en', region: 'us', key: 'en' },
] as const;
