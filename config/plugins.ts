import { accounts } from './accounts';
import { settings } from './settings';

const entry = <Name extends string, Config>(name: Name, moduleName: string, version: string, config: Config) =>
  ({ [name]: { name, moduleName, version, config } }) as {
    [Key in Name]: { name: Name; moduleName: string; version: string; config: Config };
  };

const searchKinds = { barcode: 'Barkod', text: 'Yazılı' };
const viewProductPhoto = { pageList: ['ProductList', 'ProductDetail'] };
const listOfItem = (part: 'value' | 'label') => ({
  disabledScreenList: [],
  static: { Basket: null, Favourite: null },
  dynamic: [`product.attributes.mainCategory.${part}`, `product.attributes.subCategory.${part}`],
});

/** The settings of each plug-in; `moduleName` is its key in the registry. Keys that only a build needs are in native/accounts.js. */
export const plugins = {
  ...entry('vorelt-firebase-app-service', 'VoreltFirebaseApp', '4.1.0', {
    ios: { googleServiceFile: './src/assets/resources/GoogleService-Info.plist' },
    android: { googleServiceFile: './src/assets/resources/google-services.json' },
    hasServiceFiles: accounts.HAS_FIREBASE_FILES,
    librarySdkVersion: '11.2.0',
  }),
  ...entry('vorelt-adjust-service', 'VoreltAdjustService', '4.0.5', {
    debug: false,
    sendItemIdInPurchase: false,
    appToken: accounts.ADJUST_APP_TOKEN,
    signature: { active: true, staticFrameworkUsage: false },
    analytics: {
      active: true,
      events: Object.fromEntries(new URLSearchParams(accounts.ADJUST_EVENT_TOKENS)),
      integrationMap: {
        userId: 'pk',
        sendUserParameters: false,
        product: {
          id: 'sku',
          checkoutId: 'productId',
          categoryTaxonomy: [
            'attributes.categoryGender',
            'attributes.categoryMainGroup.label',
            'attributes.categorySubGroup.label',
          ],
          variant: 'attributes.variantColor',
          coupon: 'offers.0.label',
          itemListId: ['attributes.categoryMainGroup.value', 'attributes.categorySubGroup.value'],
          itemListName: ['attributes.categoryMainGroup.label', 'attributes.categorySubGroup.label'],
        },
        search: searchKinds,
        viewProductPhoto,
      },
      viewedPages: { BarcodeScanner: 'barcodeSearched' },
      setPushToken: true,
      setRevenueFirstPurchase: false,
    },
    buffering: false,
    backgroundTracking: true,
    partner: true,
    callback: true,
    preInstallTracking: { enabled: false, token: '' },
    deepLink: { reattribution: { active: true } },
  }),
  ...entry('vorelt-slider', 'VoreltSlider', '4.0.0', {}),
  ...entry('vorelt-video', 'VoreltVideo', '4.0.0', { exoPlayer: false }),
  ...entry('vorelt-maps-service', 'VoreltMaps', '4.0.0', {
    hasGoogleApiKey: accounts.HAS_GOOGLE_API_KEY,
    tileUrl: settings.MAP_TILE_URL,
  }),
  ...entry('vorelt-barcode-scanner', 'VoreltBarcodeScanner', '4.0.5', {}),
  ...entry('vorelt-location', 'VoreltLocation', '4.0.0', {}),
  ...entry('vorelt-fbsdk-service', 'VoreltFbsdkService', '4.0.4', {
    enableAemLogging: false,
    graphApiVersion: 'v14.0',
    facebookAppId: accounts.FACEBOOK_APP_ID,
    facebookDisplayName: 'Belisa NILO',
    hasClientToken: accounts.HAS_FACEBOOK_CLIENT_TOKEN,
    analytics: {
      integrationMaps: {
        product: { contentId: 'pk', checkoutId: 'productId', basketId: 'pk' },
        sendOnlyProductContentType: false,
        searchTextTriggerLength: 1,
      },
    },
  }),
  ...entry('vorelt-firebase-messaging-service', 'VoreltFirebaseMessaging', '4.1.0', {
    librarySdkVersion: '11.2.0',
    implementationFirebase: false,
  }),
  ...entry('vorelt-firebase-analytics-service', 'VoreltFirebaseAnalyticsService', '4.1.1', {
    librarySdkVersion: '11.2.0',
    debug: false,
    enableIosIdfaSupport: false,
    enableGoogleConsent: false,
    disableAutoScreenTracking: false,
    analytics: {
      eventParamsFilter: {},
      integrationMaps: {
        sendItemFields: true,
        userId: 'pk',
        product: {
          customAttribute: {},
          childSku: 'sku',
          id: 'sku',
          idTaxonomy: '',
          categoryTaxonomy: ['attributes.category', 'attributes.subCategory'],
          variant: 'attributes.color',
          itemListName: ['itemListName'],
          itemListId: ['itemListId'],
        },
        search: { ...searchKinds, searchTextTriggerLength: 1 },
        selectItem: { itemListId: listOfItem('value'), itemListName: listOfItem('label') },
        viewProductPhoto,
        navigationChange: { disabledPageList: [] },
      },
    },
  }),
  ...entry('vorelt-sentry', 'VoreltSentry', '4.1.0', {
    publicDsn: accounts.SENTRY_DSN,
    tags: { projectName: 'dozovarare' },
    deniedUrls: settings.SENTRY_DENY_URLS.split(',')
      .map((url: string) => url.trim())
      .filter(Boolean),
    cdnDomain: settings.SENTRY_CDN_DOMAIN,
  }),
  ...entry('vorelt-webinstats-service', 'VoreltWebinstats', '4.0.1', {
    domain: accounts.WEBINSTATS_DOMAIN,
    host: accounts.WEBINSTATS_HOST,
    companyId: accounts.WEBINSTATS_COMPANY_ID,
    notification: {
      deepLink: { integrationMaps: { url: 'l', foreground: 'foreground' } },
      serviceExtension: { bundleIdentifier: 'com.vorelt.dozovarare.WebInStatsNotificationService' },
    },
    analytics: {
      integrationMaps: { userId: 'pk' },
      defaults: { _enable_push: '1', cuid: '', ur: '', usrnl: '0', p: 'Other', _native_click: '1' },
    },
  }),
};
