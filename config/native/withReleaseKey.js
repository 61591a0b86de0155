const { withAppBuildGradle } = require('expo/config-plugins');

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
    changed.modResults.contents = changed.modResults.contents
      .replace('signingConfigs {', `$&${RELEASE_KEY}`)
      .replace(
        /(release \{[^}]*signingConfig )signingConfigs\.debug/,
        "$1signingConfigs.findByName('release') ?: signingConfigs.debug",
      );
    return changed;
  });

module.exports = { withReleaseKey };
