const { withMainActivity } = require('expo/config-plugins');
const { replaceIn } = require('./replaceIn');

/**
 * On Android 12 and 13 the splash screen's package stops listening when the app is first left. A splash that was still
 * up would then lie over the app for good.
 */
const REMOVE_SPLASH = `
  override fun onRestart() {
    super.onRestart()
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.setOnExitAnimationListener { it.remove() }
    }
  }
`;

const withSplashExit = (config) =>
  withMainActivity(config, (changed) => replaceIn(changed, /class MainActivity : ReactActivity\(\) \{/, `$&${REMOVE_SPLASH}`));

module.exports = { withSplashExit };
