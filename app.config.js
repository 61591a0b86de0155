// Plain JavaScript, because Expo's own loader can't follow an import from one TypeScript file to another.
const requireTs = (file) => require('tsx/cjs/api').require(file, __filename);
const { projectConfig } = requireTs('./config/project.ts');
const { settings } = requireTs('./config/settings.ts');
const { checkShopUrl } = requireTs('./config/native/checkShopUrl.ts');
const { buildKeys } = require('./config/native/accounts');
const { publishedUpdate, updates } = require('./config/native/updates');
const { withBuildProperties } = require('./config/native/withBuildProperties');
const { withMeasuredText } = require('./config/native/withMeasuredText');
const { withOutsideServices } = require('./config/native/withOutsideServices');
const { withPermissions } = require('./config/native/withPermissions');
const { withReleaseKey } = require('./config/native/withReleaseKey');
const { withSplashExit } = require('./config/native/withSplashExit');
const { withTouchGuard } = require('./config/native/withTouchGuard');

checkShopUrl(settings.BASE_URL);

const { displayName, slug, version, scheme, icon, splashScreen, ios } = projectConfig;
const { removePermissions, ...android } = projectConfig.android;
const adaptiveIcon = './src/assets/images/adaptive-icon.png';

// Settings without EXPO_PUBLIC_ are for builds alone. None may go into `extra` or a plug-in's options: both ship with the bundle.
module.exports = {
  name: displayName,
  slug,
  version,
  scheme,
  orientation: 'portrait',
  // The app has no dark theme, so the system's dialogs and bars around it stay light too.
  userInterfaceStyle: 'light',
  icon: icon.image,
  android: {
    ...android,
    blockedPermissions: removePermissions,
    adaptiveIcon: { foregroundImage: adaptiveIcon, monochromeImage: adaptiveIcon, backgroundColor: icon.backgroundColor },
  },
  ios: {
    ...ios,
    buildNumber: String(android.versionCode),
    appleTeamId: process.env.APPLE_TEAM_ID,
    // The app only uses https, about which the store needn't ask at each upload.
    config: { usesNonExemptEncryption: false },
  },
  runtimeVersion: { policy: 'appVersion' },
  updates,
  extra: { update: publishedUpdate },
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: `/${process.env.TEST_PAGES ?? 'app'}` },
  plugins: [
    ['expo-splash-screen', { image: splashScreen.image, imageWidth: 200, backgroundColor: splashScreen.backgroundColor }],
    withBuildProperties,
    withMeasuredText,
    withPermissions,
    withReleaseKey,
    withSplashExit,
    withTouchGuard,
    withOutsideServices(buildKeys, projectConfig.notification),
  ],
};
