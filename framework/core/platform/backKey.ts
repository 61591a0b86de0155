import { BackHandler } from 'react-native';

/** Handles the hardware back key until the returned function is called. The newest handler wins. */
export const takeBackKey = (onPress: () => void): (() => void) =>
  BackHandler.addEventListener('hardwareBackPress', () => {
    onPress();
    return true;
  }).remove;
