const { withPlugins, withPodfile, withProjectBuildGradle } = require('expo/config-plugins');
const { buildKeys, configOf } = require('./accounts');
const { replaceIn } = require('./replaceIn');

/** Left to itself the package takes the newest release of major version 18, so two builds of one commit could differ. */
const SDK_VERSION = { android: '18.1.3', ios: '18.0.3' };
const PODS = ['FBSDKCoreKit', 'FBSDKLoginKit', 'FBSDKShareKit', 'FBSDKGamingServicesKit'];

const withPinnedPods = (config) =>
  withPodfile(config, (changed) => {
    const pods = PODS.map((name) => `\n  pod '${name}', '${SDK_VERSION.ios}'`).join('');
    return replaceIn(changed, /use_expo_modules!.*/, `$&${pods}`);
  });

const withPinnedLibrary = (config) =>
  withProjectBuildGradle(config, (changed) => {
    changed.modResults.contents += `\next.facebookSdkVersion = '${SDK_VERSION.android}'\n`;
    return changed;
  });

/** The social network's SDK, with its account. */
const withFacebook = (config) => {
  const { facebookAppId: appID, facebookDisplayName: displayName } = configOf('vorelt-fbsdk-service');
  const account = { appID, clientToken: buildKeys.clientToken, displayName, scheme: `fb${appID}` };
  // Left out, these two are off. Whether the shopper may be followed is their own answer, which the app hands over.
  const ads = { advertiserIDCollectionEnabled: true, autoLogAppEventsEnabled: true };
  return withPlugins(config, [['react-native-fbsdk-next', { ...account, ...ads }], withPinnedPods, withPinnedLibrary]);
};

module.exports = { withFacebook };
