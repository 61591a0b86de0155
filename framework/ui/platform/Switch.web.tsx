import { StyleSheet, type SwitchProps, View } from 'react-native';

const styles = StyleSheet.create({
  track: { width: 40, height: 20, padding: 2, borderRadius: 10 },
  thumb: { width: 16, height: 16, borderRadius: 8 },
  thumbOn: { alignSelf: 'flex-end' },
  disabled: { opacity: 0.5 },
});

/** Unseen, and 44 high for the finger. */
const INPUT = {
  position: 'absolute',
  top: -12,
  left: -2,
  width: 44,
  height: 44,
  margin: 0,
  opacity: 0,
  cursor: 'pointer',
} as const;

/** The browser's stock switch ignores `thumbColor` while it is on, and looks like neither phone's. */
export const Switch = ({
  value = false,
  onValueChange,
  disabled,
  trackColor,
  thumbColor = '#fff',
  style,
  ...props
}: SwitchProps) => (
  <View
    style={[
      styles.track,
      { backgroundColor: value ? (trackColor?.true ?? '#000') : (trackColor?.false ?? '#848484') },
      disabled && styles.disabled,
      style,
    ]}
  >
    <View style={[styles.thumb, { backgroundColor: thumbColor }, value && styles.thumbOn]} />
    <input
      type="checkbox"
      role="switch"
      aria-checked={value}
      aria-label={props['aria-label'] ?? props.accessibilityLabel}
      checked={value}
      disabled={disabled}
      style={INPUT}
      onChange={({ target }) => onValueChange?.(target.checked)}
    />
  </View>
);
