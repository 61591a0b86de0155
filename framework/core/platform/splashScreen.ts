import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

export const splashScreen = {
  hold: () => void preventAutoHideAsync().catch(() => {}),
  hide: hideAsync,
};
