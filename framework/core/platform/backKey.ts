import { BackHandler } from 'react-native';

/** Takes the presses of the hardware back key until the returned function is called. The newest taker gets them. */
export const takeBackKey = (onPress: () => void): (() => void) =>
  BackHandler.addEventListener('hardwareBackPress', () => {
    onPress();
    return true;
  }).remove;
