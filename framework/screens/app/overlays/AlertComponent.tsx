import { useEffect } from 'react';
import { hideAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { systemDialog } from '@/framework/core/platform/systemDialog';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { dispatch } from '@/framework/core/store/hooks';

/** Only a button closes a dialog, so an alert without any gets this one. */
const closeButton = () => ({ text: Language.translate(texts().currency.CLOSE), onPress: () => dispatch(hideAlert()) });

/** Opens one dialog for each alert. It listens to the store itself: a render would miss all but the last of one moment. */
export const AlertComponent = () => {
  useEffect(() => {
    const store = ServiceContainer.get('store');
    let seen: unknown;
    const present = () => {
      const { alert } = store.getState();
      if (alert === seen) return;
      seen = alert;
      if (!alert.visible) return;
      const { buttons, ...words } = alert.options ?? {};
      systemDialog({ title: '', ...words, buttons: buttons?.length ? buttons : [closeButton()] });
    };
    present();
    return store.subscribe(present);
  }, []);
  return null;
};
