import { ServiceContainer } from '@/framework/core/serviceContainer';
import { type ActionType, action } from './types';

/** The app's own events, dispatched to the store and so published to analytics. */
const tell = (type: ActionType, data?: unknown): void => ServiceContainer.get('store').dispatch(action(type, { data }));

export const receivedPushInteraction = (data: unknown) => tell('FETCH_PUSH_INTERACTION', data);
export const notificationOpened = (data: unknown) => tell('NOTIFICATION_OPENED', data);
export const appOnForeground = () => tell('APP_ON_FOREGROUND', 'APP_ON_FOREGROUND');
export const appOnBackground = () => tell('APP_ON_BACKGROUND', 'APP_ON_BACKGROUND');
export const handleInitialParams = (launchProperties: object) => tell('HANDLE_INITIAL_PARAMS', launchProperties);
export const navigationChange = (currentPage: string) => tell('NAVIGATION_CHANGE', { currentPage });
export const tabViewChange = (change: { prevTabIndex: number; currentTabIndex: number }) => tell('TAB_VIEW_CHANGE', change);

export const shouldInitializeDeepLinkService = () => tell('SHOULD_INITIALIZE_DEEPLINK_SERVICE');
export const deepLinkServiceIsHandled = () => tell('DEEPLINK_SERVICE_IS_HANDLED');
export const handleDeeplinkInPushInteraction = () => tell('HANDLE_DEEPLINK_IN_PUSH_INTERACTION');
export const handleUrlParams = (link: object) => tell('HANDLE_URL_PARAMS', link);
export const resetUrlParams = () => tell('RESET_URL_PARAMS', {});
