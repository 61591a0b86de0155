const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * React Native measures a text by its letters' advances. Android 15 breaks its lines by their ink unless told otherwise,
 * and a last word that then needs another line is cut off.
 */
const withMeasuredText = (config) =>
  withAndroidStyles(config, (changed) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    const item = { name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' };
    changed.modResults = assignStylesValue(changed.modResults, { add: true, parent: getAppThemeGroup(), ...item });
    return changed;
  });

module.exports = { withMeasuredText };
