import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

/** One element, rendered once. The picture of react-native-web is three, rendered three times while it loads. */
export const PlainPicture: typeof import('./PlainPicture').PlainPicture = ({ uri, style, onError }) => (
  <img
    src={uri}
    alt=""
    decoding="async"
    draggable={false}
    style={{ ...(StyleSheet.flatten(style) as CSSProperties), objectFit: 'cover', pointerEvents: 'none' }}
    onError={onError}
  />
);
