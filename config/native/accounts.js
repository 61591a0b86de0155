// Runs in Node, for builds only. No file of the app may import it.
const { existsSync } = require('node:fs');
const path = require('node:path');
const { plugins } = require('tsx/cjs/api').require('../plugins.ts', __filename);

const { env } = process;
const configOf = (name) => plugins[name].config;

/** Keys that go into the native projects or to the build tools, and never into the JavaScript bundle. */
const buildKeys = {
  authToken: env.SENTRY_AUTH_TOKEN,
  clientToken: env.FACEBOOK_CLIENT_TOKEN,
  googleApiKey: env.GOOGLE_API_KEY,
};

const firebaseFiles = {
  android: env.GOOGLE_SERVICES_JSON ?? configOf('vorelt-firebase-app-service').android.googleServiceFile,
  ios: env.GOOGLE_SERVICES_PLIST ?? configOf('vorelt-firebase-app-service').ios.googleServiceFile,
};

const webinstats = configOf('vorelt-webinstats-service');

/** Which outside services this build has an account for. */
const hasAccount = {
  adjust: Boolean(configOf('vorelt-adjust-service').appToken),
  facebook: Boolean(configOf('vorelt-fbsdk-service').facebookAppId && buildKeys.clientToken),
  firebase: Object.values(firebaseFiles).every((file) => existsSync(path.resolve(__dirname, '../..', file))),
  sentry: Boolean(configOf('vorelt-sentry').publicDsn),
  webinstats: Boolean(webinstats.domain && webinstats.companyId),
};

const packagesOf = {
  adjust: ['react-native-adjust'],
  facebook: ['react-native-fbsdk-next'],
  firebase: ['@react-native-firebase/app', '@react-native-firebase/analytics', '@react-native-firebase/messaging'],
  sentry: ['@sentry/react-native'],
};

/** Without their account some of these fail the native build, others crash the app at its start. */
const unlinkedPackages = Object.entries(packagesOf).flatMap(([service, packages]) => (hasAccount[service] ? [] : packages));

/** All that the bundle learns of the above. metro.config.js adds it to the environment, config/accounts.ts reads it. */
const bundleFlags = {
  EXPO_PUBLIC_HAS_FACEBOOK_CLIENT_TOKEN: String(Boolean(buildKeys.clientToken)),
  EXPO_PUBLIC_HAS_FIREBASE_FILES: String(hasAccount.firebase),
  EXPO_PUBLIC_HAS_GOOGLE_API_KEY: String(Boolean(buildKeys.googleApiKey)),
};

module.exports = { buildKeys, bundleFlags, configOf, firebaseFiles, hasAccount, unlinkedPackages };
