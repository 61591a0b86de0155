import { Linking } from 'react-native';
import { mayOpenOutside } from './mayOpenOutside';

/** Hands a URL to another app: browser, telephone, mail, map. Says whether there was one to take it. */
export const openOutside = async (address: string) =>
  mayOpenOutside(address) &&
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
