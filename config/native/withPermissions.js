const { AndroidConfig, withEntitlementsPlist, withPlugins } = require('expo/config-plugins');
const { hasAccount } = require('./accounts');

// Installing the package is enough to get the entitlement, which a publishing account without it can't sign.
const withoutAppleSignIn = (config) =>
  withEntitlementsPlist(config, (changed) => {
    delete changed.modResults['com.apple.developer.applesignin'];
    return changed;
  });

// The tracking package asks for it, but only these services read it.
const readsAdvertisingId = hasAccount.adjust || hasAccount.facebook || hasAccount.firebase;
const withoutAdvertisingId = (config) =>
  AndroidConfig.Permissions.withBlockedPermissions(config, ['com.google.android.gms.permission.AD_ID']);

/** Cuts what the packages ask for down to what a feature uses. The usage texts stand in config/project.ts. */
const withPermissions = (config) =>
  withPlugins(config, [
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    ['expo-location', { locationAlwaysPermission: false }],
    'expo-tracking-transparency',
    ...(readsAdvertisingId ? [] : [withoutAdvertisingId]),
    ...(config.ios.usesAppleSignIn ? [] : [withoutAppleSignIn]),
  ]);

module.exports = { withPermissions };
