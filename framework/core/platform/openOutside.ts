import { Linking } from 'react-native';

/** Hands an address to another app: browser, telephone, mail, map. Says whether there was one to take it. */
export const openOutside = (address: string) =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
