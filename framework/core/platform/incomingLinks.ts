import { Linking } from 'react-native';

type Listen = (listener: (link: string) => void) => () => void;

interface IncomingLinks {
  /** The link that started the app, if one did. */
  first: () => Promise<string | null>;
  /** Returns the unsubscribe function, as does `onPushClick`. */
  onLink: Listen;
  /** Phones have none of this: there the push plug-ins hear the click and hand its link over themselves. */
  onPushClick?: Listen;
}

export const incomingLinks: IncomingLinks = {
  first: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
