import { incomingLinks } from '@/framework/core/platform/incomingLinks';
import { withoutSecrets } from '@/plugins/analytics/withoutSecrets';
import { configOf } from '@/plugins/configOf';
import { adjustSdk } from './sdk';

const handleDeepLink = (link: string) => {
  try {
    const url = withoutSecrets(link);
    console.log('Adjust handleDeepLink -> ', { url });
    adjustSdk.appWillOpenUrl(url);
  } catch (error) {
    console.log('Adjust handleDeepLink error -> ', error);
  }
};

let stopListening: (() => void) | undefined;

const reattribution = async () => {
  stopListening = incomingLinks.onLink(handleDeepLink);
  const first = await incomingLinks.first();
  if (first) handleDeepLink(first);
};

/** Tells the service of every link that opens the app, also of those that lead to no screen. */
export const Notification = {
  init: () => configOf('vorelt-adjust-service').deepLink.reattribution.active && reattribution(),
  remove: () => stopListening?.(),
};
