import { useEffect } from 'react';
import { systemDialog } from '@/framework/core/platform/systemDialog';
import { ServiceContainer } from '@/framework/core/serviceContainer';

/** Opens one dialog for each alert. It listens to the store itself: a drawing would miss all but the last of one moment. */
export const AlertComponent = () => {
  useEffect(() => {
    const store = ServiceContainer.get('store');
    let seen: unknown;
    const present = () => {
      const { alert } = store.getState();
      if (alert === seen) return;
      seen = alert;
      if (alert.visible) systemDialog({ title: '', buttons: [], ...alert.options });
    };
    present();
    return store.subscribe(present);
  }, []);
  return null;
};
