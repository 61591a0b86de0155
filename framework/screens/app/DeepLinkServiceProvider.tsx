import { useEffect, useState } from 'react';
import { DeepLink } from '@/framework/core/navigation/deepLink';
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

  useEffect(() => {
    if (!isAskedToStart) return;
    DeepLink.init();
    deepLinkServiceIsHandled();
    setHasStarted(true);
  }, [isAskedToStart]);

  useEffect(() => {
    if (notification && !isHandled && hasStarted) handleDeeplinkInPushInteraction();
  }, [notification, isHandled, hasStarted]);

  return null;
};
