import type { ComponentRef, Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

export interface PressAreaProps extends TouchableOpacityProps {
  ref?: Ref<ComponentRef<typeof TouchableOpacity>>;
  'aria-pressed'?: boolean;
}

/** A phone's screen reader knows no pressed buttons, only selected ones. */
export const PressArea = ({ 'aria-pressed': pressed, ...props }: PressAreaProps) => (
  <TouchableOpacity aria-selected={pressed} {...props} />
);
