import { SafeAreaView as Padded, type SafeAreaViewProps, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { getStyle, type Styled } from '@/framework/ui/styles';

type Props = Omit<SafeAreaViewProps, 'style'> & Styled;

const FILL = { flex: 1 };
const ALL_BUT_TOP = ['right', 'bottom', 'left'] as const;

/** Keeps its content clear of notch, status bar and home indicator, on all `edges` or the given ones. */
export const SafeArea = ({ className, defaultStyle, ...props }: Props) => {
  ServiceContainer.singleton('insets', useSafeAreaInsets());
  return <Padded {...props} style={getStyle(className, defaultStyle)} />;
};

/** The safe area that fills a modal or lies round a list. */
export const SafeAreaView = ({ removeTopPadding, ...props }: Omit<Props, 'defaultStyle'> & { removeTopPadding?: boolean }) => (
  <SafeArea edges={removeTopPadding ? ALL_BUT_TOP : undefined} {...props} defaultStyle={FILL} />
);
