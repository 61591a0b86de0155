const { withMainActivity } = require('expo/config-plugins');
const { replaceIn } = require('./replaceIn');

/**
 * When one of two fingers leaves, Android's scroll view can ask for the place of the one that has gone, and crashes.
 * React Native 0.87 catches that itself. A modal's touches don't come by here.
 */
const GUARD_TOUCHES = `
  override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (error: IllegalArgumentException) {
      android.util.Log.w("MainActivity", "A touch was dropped", error)
      true
    }
`;

const withTouchGuard = (config) =>
  withMainActivity(config, (changed) => replaceIn(changed, /class MainActivity : ReactActivity\(\) \{/, `$&${GUARD_TOUCHES}`));

module.exports = { withTouchGuard };
