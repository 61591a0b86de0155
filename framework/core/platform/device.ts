import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export const device = {
  /** As the shop knows it. */
  name: Platform.OS === 'ios' ? 'ios' : 'android',
  /** Browsers send a referer of their own and complain about anybody else's. */
  sendsReferer: true,
  /** The country of the phone's settings, "TR". */
  region: (): string | undefined => getLocales()[0]?.regionCode ?? undefined,
  /** Language and country, "tr_TR". */
  locale() {
    const [first] = getLocales();
    return [first?.languageCode, first?.regionCode].filter(Boolean).join('_');
  },
  /** Android's platform version is its API level; on iOS both are the system's version. */
  versions: () => ({
    osVersion: Platform.OS === 'android' ? Platform.constants.Release : String(Platform.Version),
    platformVersion: Platform.Version,
  }),
};
