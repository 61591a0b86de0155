import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { navigationChange } from '@/framework/core/store/appEvents';
import { dispatch } from '@/framework/core/store/hooks';
import type { RouteNotice } from './routes';
import { navigationRef } from './service';

/** An edition may have no notices at all. */
interface NoticeSettings {
  NOTIFY_MODAL?: RouteNotice[];
  [other: string]: unknown;
}

let lastKey: string | undefined;

/** Reports the focused route to store and analytics, and opens its notices. A change of parameters alone is ignored. */
export const reportNavigation = () => {
  const route = navigationRef.getCurrentRoute();
  if (!route || route.key === lastKey) return;
  lastKey = route.key;
  if (route.name === 'Initial') return;

  navigationChange(route.name);
  const { NOTIFY_MODAL = [] }: NoticeSettings = ServiceContainer.get('themeConfig').appSettings;
  for (const { routeName, options } of NOTIFY_MODAL) {
    if (routeName !== route.name) continue;
    const { buttonText, ...words } = options;
    dispatch(showAlert({ ...words, buttons: [{ text: buttonText, onPress: () => dispatch(hideAlert()) }] }));
  }
};
