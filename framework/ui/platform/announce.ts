import { AccessibilityInfo } from 'react-native';

/** One render may show a text several times: the same message under three fields, or a snack bar in and under a modal. */
const justAnnounced = new Set<string>();

/** Has the screen reader say a text after what it is saying now. On a phone no role does that by itself. */
export const announce = (text: string) => {
  if (justAnnounced.has(text)) return;
  justAnnounced.add(text);
  setTimeout(() => justAnnounced.delete(text));
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
};
