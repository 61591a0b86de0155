const { withPlugins } = require('expo/config-plugins');
const { hasAccount } = require('./accounts');

/** With React Native's prebuilt core, Firebase's pods only compile if each of them is named here. */
const firebase = { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging'] };

/** Holds every option of this plug-in, because a second call would take the first one's back. */
const withBuildProperties = (config) =>
  withPlugins(config, [
    // iOS ends an app built with Xcode 27 at its launch unless it has a scene.
    ['expo-build-properties', { ios: { enableSceneSupport: true, ...(hasAccount.firebase && firebase) } }],
  ]);

module.exports = { withBuildProperties };
