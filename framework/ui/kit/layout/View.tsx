import type { Ref } from 'react';
import { View as NativeView, type ViewProps as NativeViewProps } from 'react-native';
import { getStyle, type Styled } from '@/framework/ui/styles';
import { handDown } from './handDown';

export interface ViewProps extends Omit<NativeViewProps, 'style'>, Styled {
  ref?: Ref<NativeView>;
}

/** The plain box. Its further props, such as `pointerEvents` or a touch handler, reach its direct children too. */
export const View = ({ className, defaultStyle, testID, children, ...props }: ViewProps) => (
  <NativeView {...props} testID={testID} style={getStyle(className, defaultStyle)}>
    {handDown(children, props)}
  </NativeView>
);
