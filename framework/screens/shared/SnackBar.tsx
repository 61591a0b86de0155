import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANIMATION_DURATION, closeSnackBarImmediately } from '@/framework/core/actions/snackBar';
import type { SnackBarData } from '@/framework/core/store/appSlices';
import { dispatch, useFields } from '@/framework/core/store/hooks';
import { spoken, Text, TouchableOpacity, useAnnouncement, View } from '@/framework/ui/kit';
import { KeyboardSpacer } from '@/framework/ui/platform/KeyboardAware';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import { Metrics, startWindow } from '@/framework/ui/tokens';

const HEIGHT = startWindow.height / 8;
const VARIANTS = { success: 'Success', failure: 'Failure', warning: 'Warning' } as const;

const classesOf = (element: 'container' | 'text' | 'actionContainer' | 'actionText', type: SnackBarData['type']): ClassName => [
  `partials.snackBar.${element}`,
  type && `partials.snackBar.${element}${VARIANTS[type]}`,
];

const Strip = ({
  text,
  type,
  buttonText,
  onClick,
  safelyTranslation,
  isClosing,
}: Partial<SnackBarData> & { isClosing: boolean }) => {
  const [progress] = useState(() => new Animated.Value(0));
  const upTo = (end: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [0, end] });
  const { bottom } = useSafeAreaInsets();
  const size = Metrics.platformIsAndroid
    ? // Android's inset holds the system's buttons, where that of iOS holds only a thin line.
      { maxHeight: upTo(HEIGHT + bottom), paddingBottom: upTo(bottom) }
    : { maxHeight: upTo(HEIGHT), paddingBottom: bottom ? 10 : 0 };
  useAnnouncement(spoken(text));

  useEffect(() => {
    Animated.timing(progress, { toValue: isClosing ? 0 : 1, duration: ANIMATION_DURATION, useNativeDriver: false }).start();
  }, [progress, isClosing]);

  const act = () => {
    dispatch(closeSnackBarImmediately());
    onClick?.();
  };

  return (
    <Animated.View role="status" style={[getStyle(classesOf('container', type)), size]}>
      <View className="partials.snackBar.textContainer">
        <Text className={classesOf('text', type)} safelyTranslation={safelyTranslation}>
          {text}
        </Text>
      </View>
      {onClick && buttonText ? (
        <TouchableOpacity className={classesOf('actionContainer', type)} onPress={act}>
          <Text className={classesOf('actionText', type)} safelyTranslation>
            {buttonText}
          </Text>
        </TouchableOpacity>
      ) : null}
    </Animated.View>
  );
};

/**
 * Stands below the navigation and pushes it up, so that it never hides a button, and above the keyboard. A modal covers it, so
 * one that stays open during a request renders its own.
 */
export const SnackBar = () => {
  const { open, closeAnimation, data } = useFields(({ snackBar: { open, closeAnimation, data } }) => ({
    open,
    closeAnimation,
    data,
  }));
  return open ? (
    <>
      <Strip {...data} isClosing={closeAnimation} />
      <KeyboardSpacer />
    </>
  ) : null;
};
