import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { navigationChange } from '@/framework/core/store/appEvents';
import { dispatch } from '@/framework/core/store/hooks';
import { navigationRef } from './service';

let lastKey: string | undefined;

/** Reports the focused route to store and analytics, and opens its notices. A change of parameters alone is ignored. */
export const reportNavigation = () => {
  const route = navigationRef.getCurrentRoute();
  if (!route || route.key === lastKey) return;
  lastKey = route.key;
  if (route.name === 'Initial') return;

  navigationChange(route.name);
  for (const { routeName, options } of ServiceContainer.get('themeConfig').appSettings.NOTIFY_MODAL) {
    if (routeName !== route.name) continue;
    const { buttonText, ...words } = options;
    dispatch(showAlert({ ...words, buttons: [{ text: buttonText, onPress: () => dispatch(hideAlert()) }] }));
  }
};
