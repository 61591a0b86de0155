import { Linking } from 'react-native';

export const incomingLinks = {
  /** The link that started the app, if one did. */
  first: (): Promise<string | null> => Linking.getInitialURL(),
  /** Returns the unsubscribe function. */
  onLink(listener: (link: string) => void) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
