import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANIMATION_DURATION, closeSnackBarImmediately } from '@/framework/core/actions/snackBar';
import type { SnackBarData } from '@/framework/core/store/appSlices';
import { dispatch, useFields } from '@/framework/core/store/hooks';
import { Text, TouchableOpacity, View } from '@/framework/ui/kit';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import { startWindow } from '@/framework/ui/tokens';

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
  const [maxHeight] = useState(() => new Animated.Value(0));
  const paddingBottom = useSafeAreaInsets().bottom ? 10 : 0;

  useEffect(() => {
    Animated.timing(maxHeight, { toValue: isClosing ? 0 : HEIGHT, duration: ANIMATION_DURATION, useNativeDriver: false }).start();
  }, [maxHeight, isClosing]);

  const act = () => {
    dispatch(closeSnackBarImmediately());
    onClick?.();
  };

  return (
    <Animated.View
      role="status"
      aria-live="polite"
      style={[getStyle(classesOf('container', type)), { maxHeight, paddingBottom }]}
    >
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
 * Stands below the navigation and pushes it up, so that it never hides a button. A modal covers it, so one that stays
 * open during a request renders its own.
 */
export const SnackBar = () => {
  const { open, closeAnimation, data } = useFields(({ snackBar: { open, closeAnimation, data } }) => ({
    open,
    closeAnimation,
    data,
  }));
  return open ? <Strip {...data} isClosing={closeAnimation} /> : null;
};
