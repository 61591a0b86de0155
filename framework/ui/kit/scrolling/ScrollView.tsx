import type { Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps as NativeScrollViewProps } from 'react-native';
import { handDown } from '@/framework/ui/kit/layout/handDown';
import { getStyle, type Styled } from '@/framework/ui/styles';

export interface ScrollViewProps extends Omit<NativeScrollViewProps, 'contentContainerStyle'>, Styled {
  fwRef?: Ref<NativeScrollView>;
}

/** Its classes style the scrolled content, not the frame. Further props reach its direct children too. */
export const ScrollView = ({ className, defaultStyle, fwRef, children, ...props }: ScrollViewProps) => (
  <NativeScrollView {...props} ref={fwRef} testID="scrollView" contentContainerStyle={getStyle(className, defaultStyle)}>
    {handDown(children, props)}
  </NativeScrollView>
);
