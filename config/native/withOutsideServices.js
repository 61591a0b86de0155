const { withPlugins, withPodfile } = require('expo/config-plugins');
const { configOf, firebaseFiles, hasAccount, unlinkedPackages } = require('./accounts');
const { replaceIn } = require('./replaceIn');
const { withFacebook } = require('./withFacebook');
const { withPush } = require('./withPush');

const withFirebase = (config, { icon }) => {
  config.android.googleServicesFile = firebaseFiles.android;
  config.ios.googleServicesFile = firebaseFiles.ios;
  const { enableIosIdfaSupport } = configOf('vorelt-firebase-analytics-service');
  return withPlugins(config, [
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: !enableIosIdfaSupport } }],
    ['@react-native-firebase/messaging', { android: { notificationIcon: icon } }],
  ]);
};

// react-native.config.js doesn't reach a package's Expo half, such as Facebook's start-up hook on iOS.
const withoutUnlinkedPods = (config) =>
  withPodfile(config, (changed) =>
    replaceIn(changed, /use_expo_modules!.*/, `use_expo_modules!(exclude: ${JSON.stringify(unlinkedPackages)})`),
  );

/**
 * Configures each outside service that has an account. The keys stay inside this closure: options in the `plugins` list
 * of app.config.js are part of the public manifest, which ships with the bundle and with every update.
 */
const withOutsideServices =
  ({ authToken, googleApiKey }, notification) =>
  (config) => {
    const sentryProject = { organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT };
    const plugins = [
      withoutUnlinkedPods,
      hasAccount.firebase && [withFirebase, notification],
      (hasAccount.firebase || hasAccount.webinstats) && [withPush, notification],
      hasAccount.facebook && withFacebook,
      // It only uploads source maps, and reads the token from the environment then: passed here, it would be written to a file.
      hasAccount.sentry && authToken && ['@sentry/react-native/expo', sentryProject],
      googleApiKey && ['react-native-maps', { androidGoogleMapsApiKey: googleApiKey }],
    ];
    return withPlugins(config, plugins.filter(Boolean));
  };

module.exports = { withOutsideServices };
