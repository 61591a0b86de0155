/** The browser build only records its calls to outside services, so all of them are on, with made-up values. */
export const accounts: typeof import('./accounts').accounts = {
  ADJUST_APP_TOKEN: 'demodemodemo',
  ADJUST_EVENT_TOKENS: [
    'addToCart=cart01',
    'previewProductPage=view01',
    'userLogin=login1',
    'userRegister=regis1',
    'measuringPurchases=order1',
    'search=search',
    'addToFavourite=favor1',
    'selectMainCategory=categ1',
    'measuringFirstPurchase=first1',
  ].join('&'),
  FACEBOOK_APP_ID: '100000000000000',
  SENTRY_DSN: 'https://demo@crashes.example/1',
  WEBINSTATS_COMPANY_ID: '1000',
  WEBINSTATS_DOMAIN: 'demo',
  WEBINSTATS_HOST: 'stats.example',

  HAS_FACEBOOK_CLIENT_TOKEN: true,
  HAS_FIREBASE_FILES: true,
  HAS_GOOGLE_API_KEY: false,
};
