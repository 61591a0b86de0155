import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScroll } from '@/framework/ui/platform/KeyboardAware';
import { getStyle, type Styled } from '@/framework/ui/styles';

/** @edition The body of a form: it keeps the focused field above the keyboard. Its classes style the scrolled content. */
export const KeyboardScrollView = ({ className, defaultStyle, ...props }: ScrollViewProps & Styled) => (
  <KeyboardAwareScroll keyboardShouldPersistTaps="handled" contentContainerStyle={getStyle(className, defaultStyle)} {...props} />
);
