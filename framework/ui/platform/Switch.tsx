import { Switch as NativeSwitch, type SwitchProps } from 'react-native';

/** Unlike React Native's other components, its switch doesn't know `aria-label`. */
export const Switch = ({ 'aria-label': label, ...props }: SwitchProps) => <NativeSwitch accessibilityLabel={label} {...props} />;
