const { withAppBuildGradle } = require('expo/config-plugins');
const { replaceIn } = require('./replaceIn');

/** Gradle reads the environment itself, so that no password is written to a file. A relative path starts at the project. */
const RELEASE_KEY = `
        if (System.getenv('ANDROID_KEYSTORE')) {
            release {
                storeFile rootDir.parentFile.toPath().resolve(System.getenv('ANDROID_KEYSTORE')).toFile()
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }`;

/** The template signs a release with the debug key, which the store refuses. Without a key of its own it still does. */
const withReleaseKey = (config) =>
  withAppBuildGradle(config, (changed) => {
    replaceIn(changed, /signingConfigs \{/, `$&${RELEASE_KEY}`);
    const releaseKey = "$1signingConfigs.findByName('release') ?: signingConfigs.debug";
    return replaceIn(changed, /(release \{[^}]*signingConfig )signingConfigs\.debug/, releaseKey);
  });

module.exports = { withReleaseKey };
