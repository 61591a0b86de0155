import { plugins } from './plugins';
import { settings } from './settings';

const shop = new URL(settings.BASE_URL);
const bareHost = shop.hostname.replace(/^www\./, '');
/** Every page of these hosts opens the app. An http shop has none: with one even the iOS simulator demands code signing. */
const linkHosts = shop.protocol === 'https:' ? [bareHost, `www.${bareHost}`] : undefined;

const locationUsage = 'Daha iyi kullanıcı deneyimi için konum erişimine izin vermeniz gerekmektedir.';
/** The menu of a web page's picture can save it, which without this text ends the app. */
const photoUsage = 'Beğendiğiniz görselleri kaydedebilmeniz için fotoğraf erişimine izin vermelisiniz.';

/** Who this edition is. The native builds read it in app.config.js, the running app under "projectConfig". */
export const projectConfig = {
  displayName: 'Belisa Nilo',
  productName: 'DozovaRare',
  slug: 'dozovarare',
  version: '7.7.5',
  envVersion: '4.2.6',
  /** For a shop whose pages lie on another host than its data: language and currency then travel as headers. */
  webEnv: { webHosted: false },
  plugins,
  /** The fast sign-in's provider: who this app is there, and its two OAuth hosts. */
  zuventa: {
    clientId: settings.ZUVENTA_CLIENT_ID,
    liveHost: settings.ZUVENTA_OAUTH_URL,
    sandboxHost: settings.ZUVENTA_SANDBOX_OAUTH_URL,
  },
  /** Nothing in this repository reads it, and today's packages need Xcode 26.4 or later. */
  build: { production: { ios: { xcodeVersion: '15.0.1' } } },
  icon: { image: './src/assets/images/icon.png', backgroundColor: '#FFFFFF' },
  splashScreen: { image: './src/assets/images/launchscreen.png', resizeMode: 'cover', backgroundColor: '#FFFFFF' },
  android: {
    package: 'com.vorelt.dozovarare',
    versionCode: 106,
    intentFilters: linkHosts && [
      {
        action: 'VIEW',
        data: linkHosts.map((host) => ({ scheme: 'https', host, pathPrefix: '/' })),
        category: ['BROWSABLE', 'DEFAULT'],
        autoVerify: true,
      },
    ],
    permissions: ['CAMERA'],
    /** The native template and some packages ask for these, and no feature uses them. */
    removePermissions: [
      'SYSTEM_ALERT_WINDOW',
      'VIBRATE',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'DOWNLOAD_WITHOUT_NOTIFICATION',
      'ACCESS_WIFI_STATE',
    ],
  },
  ios: {
    bundleIdentifier: 'com.vorelt.dozovarare',
    associatedDomains: linkHosts?.map((host) => `applinks:${host}`),
    usesAppleSignIn: false,
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      CFBundleLocalizations: ['tr'],
      CFBundleDevelopmentRegion: 'tr',
      NSCameraUsageDescription:
        'Ürün barkodunu kameraya gösterip ürünün detaylarını görebilmeniz için kamera erişimine izin vermelisiniz.',
      NSUserTrackingUsageDescription: 'Size özel ayrıcalıklar ve kampanyalar sunabilmesi için uygulamamıza izin verin.',
      NSLocationAlwaysAndWhenInUseUsageDescription: locationUsage,
      NSLocationWhenInUseUsageDescription: locationUsage,
      // Never asked for, but a package has the functions, and the store then demands a text.
      NSMotionUsageDescription: 'Uygulamamız hareket ve fitness verilerinizi kullanmaz.',
      NSPhotoLibraryAddUsageDescription: photoUsage,
      NSPhotoLibraryUsageDescription: photoUsage,
      LSApplicationQueriesSchemes: ['tel', 'whatsapp'],
    },
  },
  huawei: { appGalleryConnectServiceFile: '' },
  notification: {
    icon: './src/assets/images/androidNotificationIcon.png',
    color: '',
    androidSound: './src/assets/sounds/notification_android_sound.mp3',
    iosSound: './src/assets/sounds/notification_ios_sound.mp3',
  },
  scheme: ['dozovarare'],
};
