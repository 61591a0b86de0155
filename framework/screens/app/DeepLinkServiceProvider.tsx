import { useEffect, useState } from 'react';
import { DeepLink } from '@/framework/core/navigation/deepLink';
import { incomingLinks } from '@/framework/core/platform/incomingLinks';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { deepLinkServiceIsHandled, handleDeeplinkInPushInteraction } from '@/framework/core/store/appEvents';
import { useFields } from '@/framework/core/store/hooks';

/** Starts the link service when the start-up is over. */
export const DeepLinkServiceProvider = () => {
  const [hasStarted, setHasStarted] = useState(false);
  const { isAskedToStart, notification, isHandled } = useFields(({ app }) => ({
    isAskedToStart: app.isDeepLinkServiceInitialize,
    notification: app.notification,
    isHandled: app.isHandleDeeplinkInPushInteraction,
  }));

  useEffect(() => incomingLinks.onPushClick?.((url) => DeepLink.publishNotificationOpen({ url })), []);
  useEffect(() => DeepLink.removeListener, []);

  useEffect(() => {
    if (!isAskedToStart) return;
    // Each change of language ends in another start-up, which must not open the start link again.
    if (!hasStarted) {
      if (ServiceContainer.get('themeConfig').appSettings.UNIVERSAL_DEEPLINK) DeepLink.addListener();
      DeepLink.init();
    }
    deepLinkServiceIsHandled();
    setHasStarted(true);
  }, [isAskedToStart, hasStarted]);

  useEffect(() => {
    if (notification && !isHandled && hasStarted) handleDeeplinkInPushInteraction();
  }, [notification, isHandled, hasStarted]);

  return null;
};
