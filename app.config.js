// Plain JavaScript, because Expo's own loader can't follow an import from one TypeScript file to another.
const { projectConfig } = require('tsx/cjs/api').require('./config/project.ts', __filename);

const { displayName, slug, version, scheme, icon, splashScreen, ios } = projectConfig;
const { removePermissions, ...android } = projectConfig.android;
const adaptiveIcon = './src/assets/images/adaptive-icon.png';

// Settings without EXPO_PUBLIC_ are read here alone, and none of them may go into `extra`: that lands in the app's script.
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
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: process.env.EXPO_PUBLIC_GALLERY ? '/gallery' : '/app' },
  plugins: [
    ['expo-splash-screen', { image: splashScreen.image, imageWidth: 200, backgroundColor: splashScreen.backgroundColor }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-tracking-transparency',
  ],
};
