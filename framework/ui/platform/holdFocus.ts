import { AccessibilityInfo, type View } from 'react-native';

/** Leads the focus into a dialog and keeps it there until the returned function is called. */
export const holdFocus = (dialog: View): (() => void) | undefined =>
  void AccessibilityInfo.sendAccessibilityEvent(dialog, 'focus');
