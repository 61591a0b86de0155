// biome-ignore lint/correctness/useReactNativePlatformComponents: it is only touched on Android
import { PermissionsAndroid, Platform } from 'react-native';
import { hasFirebase } from '@/plugins/firebase';
import { firebaseSdk } from '@/plugins/firebase/sdk';

const ANDROID_13 = 33;

/** Older Androids allow notifications without a question. On iOS the messaging SDK asks, so a build without it can't. */
export const requestNotificationPermission = async () => {
  if (Platform.OS === 'android') {
    if (Platform.Version >= ANDROID_13) await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  } else if (hasFirebase()) await firebaseSdk.requestPermission();
};
