// Plain JavaScript, because Expo's own loader can't follow an import from one TypeScript file to another.
const { withEntitlementsPlist } = require('expo/config-plugins');
const { projectConfig } = require('tsx/cjs/api').require('./config/project.ts', __filename);
const { buildKeys } = require('./config/native/accounts');
const { withOutsideServices } = require('./config/native/withOutsideServices');

const { displayName, slug, version, scheme, icon, splashScreen, ios } = projectConfig;
const { removePermissions, ...android } = projectConfig.android;
const adaptiveIcon = './src/assets/images/adaptive-icon.png';

const { UPDATES_URL, UPDATES_CERTIFICATE, UPDATES_KEY_ID = 'main' } = process.env;

// A downloaded bundle runs with all the rights of the app. Without a certificate to check it against, none is asked for.
const updates =
  UPDATES_URL && UPDATES_CERTIFICATE
    ? {
        enabled: true,
        url: UPDATES_URL,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: UPDATES_KEY_ID, alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

// Set when an update is published. A mandatory one asks for a restart, and with "forceUpdate" it can't be declined.
const update = {
  mandatory: process.env.EXPO_PUBLIC_UPDATE_MANDATORY === 'true',
  description: process.env.EXPO_PUBLIC_UPDATE_DESCRIPTION,
};

// Installing the package is enough to get the entitlement, which a publishing account without it can't sign.
const withoutAppleSignIn = (config) =>
  withEntitlementsPlist(config, (changed) => {
    delete changed.modResults['com.apple.developer.applesignin'];
    return changed;
  });

// Settings without EXPO_PUBLIC_ are for builds alone. None may go into `extra` or a plug-in's options: both ship with the bundle.
module.exports = {
  name: displayName,
  slug,
  version,
  scheme,
  orientation: 'portrait',
  icon: icon.image,
  android: {
    ...android,
    blockedPermissions: removePermissions,
    adaptiveIcon: { foregroundImage: adaptiveIcon, monochromeImage: adaptiveIcon, backgroundColor: icon.backgroundColor },
  },
  ios: { ...ios, appleTeamId: process.env.APPLE_TEAM_ID },
  runtimeVersion: { policy: 'appVersion' },
  updates,
  extra: { update },
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: `/${process.env.TEST_PAGES ?? 'app'}` },
  plugins: [
    ['expo-splash-screen', { image: splashScreen.image, imageWidth: 200, backgroundColor: splashScreen.backgroundColor }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-tracking-transparency',
    ...(ios.usesAppleSignIn ? [] : [withoutAppleSignIn]),
    // The camera only reads barcodes. Why it is asked for stands in the project's own settings.
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    withOutsideServices(buildKeys, projectConfig.notification),
  ],
};
