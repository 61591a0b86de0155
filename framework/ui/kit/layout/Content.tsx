import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, type ViewProps } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { IconButton } from '@/framework/ui/kit/buttons/IconButton';
import { KeyboardAwareScroll } from '@/framework/ui/platform/KeyboardAware';
import { useKeyboardScroll } from '@/framework/ui/platform/useKeyboardScroll';
import { useScrollEnd } from '@/framework/ui/platform/useScrollEnd';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import { startWindow } from '@/framework/ui/tokens';
import { ShownMessages, useShownMessages } from './firstMessage';
import { View } from './View';

export interface ContentProps {
  className?: ClassName;
  scrollEnable?: boolean;
  options?: {
    /** Offers a button back to the top once a window's height has been scrolled. */
    scrollTop?: boolean;
    bounces?: boolean;
    showScrollIndicator?: boolean;
    pagingEnabled?: boolean;
    nestedScrollEnabled?: boolean;
    onLayout?: ViewProps['onLayout'];
  };
  scrollTopContainerClassName?: ClassName;
  scrollTopIconClassName?: ClassName;
  children: ReactNode;
}

const WINDOW_HEIGHT = startWindow.height;
const styles = StyleSheet.create({ fill: { flex: 1 }, scrolled: { flexGrow: 1 } });

const Scrolled = ({ className, options = {}, scrollTopContainerClassName, scrollTopIconClassName, children }: ContentProps) => {
  const scroller = useRef<ScrollView>(null);
  const [isFarDown, setFarDown] = useState(false);
  const follow = ({ y }: { y: number }) => y !== WINDOW_HEIGHT && setFarDown(y > WINDOW_HEIGHT);
  const scrollEnd = useScrollEnd(scroller, options.scrollTop ? follow : undefined);
  useKeyboardScroll(scroller);

  const backToTop = () => {
    scroller.current?.scrollTo({ x: 0, y: 0, animated: true });
    setFarDown(false);
  };

  // Not the kit's scroll view: it would hand these settings down to the pagers and lists of the screen.
  return (
    <>
      <KeyboardAwareScroll
        {...scrollEnd}
        ref={scroller}
        testID="scrollView"
        contentContainerStyle={getStyle(className, styles.scrolled)}
        bounces={options.bounces}
        pagingEnabled={options.pagingEnabled}
        showsVerticalScrollIndicator={options.showScrollIndicator}
        nestedScrollEnabled={options.nestedScrollEnabled}
        keyboardShouldPersistTaps="handled"
      >
        <ShownMessages value={useShownMessages(scroller)}>{children}</ShownMessages>
      </KeyboardAwareScroll>
      {options.scrollTop && isFarDown && (
        <IconButton
          testID="contentIcon"
          icon="up-arrow"
          label={texts().spokenOnly.TO_TOP}
          className={scrollTopContainerClassName}
          iconClassName={scrollTopIconClassName}
          onPress={backToTop}
        />
      )}
    </>
  );
};

/** The body of a screen, under its header. It keeps a focused field above the keyboard. */
export const Content = ({ scrollEnable = true, ...props }: ContentProps) => (
  <View testID="contentWrapper" defaultStyle={styles.fill} onLayout={props.options?.onLayout}>
    {scrollEnable ? (
      <Scrolled {...props} />
    ) : (
      <View className={props.className} defaultStyle={styles.fill}>
        {props.children}
      </View>
    )}
  </View>
);
