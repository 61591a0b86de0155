import type { ReactNode } from 'react';
import { container } from '@/framework/core/container/container';
import type { Json } from '@/framework/core/http/request';
import type { CurrencyEntry } from '@/framework/core/locale/currency';
import type { LanguageEntry } from '@/framework/core/locale/LanguageEntry';
import type { Translation } from '@/framework/core/locale/Translation';

export interface SnackBarData {
  text: Translation | string;
  type?: 'success' | 'failure' | 'warning';
  buttonText?: Translation | string;
  onClick?: () => void;
  safelyTranslation?: boolean;
}

export interface AlertOptions {
  title: string;
  description?: string;
  buttons: { text: string; onPress?: () => void }[];
}

/** The slices that belong to no domain of the shop. */
export interface AppState {
  promotion: { error: unknown; pending: boolean; promotionWidget: Json };
  app: {
    isHandleDeeplinkInPushInteraction: boolean;
    notification: Json;
    currentAppState: 'APP_ON_FOREGROUND' | 'APP_ON_BACKGROUND' | null;
    isDeepLinkServiceInitialize: boolean;
    deepLinkParams: Json;
    initialParams: Json;
    currentPage?: string;
  };
  snackBar: { open: boolean; closeAnimation: boolean; data: Partial<SnackBarData> };
  alert: { visible: boolean; options: Partial<AlertOptions> };
  language: { pending: boolean; error: unknown; language: LanguageEntry | null; init: boolean };
  currency: { pending: boolean; currency: Partial<CurrencyEntry>; error: unknown; isSuccess: boolean };
  modalView: { visible: boolean; children: ReactNode };
}

const initial: AppState = {
  promotion: { error: [], pending: true, promotionWidget: '' },
  app: {
    isHandleDeeplinkInPushInteraction: false,
    notification: null,
    currentAppState: null,
    isDeepLinkServiceInitialize: false,
    deepLinkParams: {},
    initialParams: {},
  },
  snackBar: { open: false, closeAnimation: false, data: {} },
  alert: { visible: false, options: {} },
  language: { pending: false, error: null, language: null, init: false },
  currency: { pending: false, currency: {}, error: '', isSuccess: false },
  modalView: { visible: false, children: null },
};

export const appSlices = {
  promotion: container({
    state: initial.promotion,
    steps: {
      FETCH_PROMOTION_WIDGET_PENDING: { set: { pending: true, error: [] } },
      FETCH_PROMOTION_WIDGET_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
      FETCH_PROMOTION_WIDGET_FULFILLED: { set: ({ response }) => ({ pending: false, promotionWidget: response }) },
    },
  }),
  app: container({
    state: initial.app,
    steps: {
      FETCH_PUSH_INTERACTION: { set: ({ data }) => ({ notification: data, isHandleDeeplinkInPushInteraction: false }) },
      APP_ON_FOREGROUND: { set: { currentAppState: 'APP_ON_FOREGROUND' } },
      APP_ON_BACKGROUND: { set: { currentAppState: 'APP_ON_BACKGROUND' } },
      HANDLE_DEEPLINK_IN_PUSH_INTERACTION: { set: { isHandleDeeplinkInPushInteraction: true } },
      SHOULD_INITIALIZE_DEEPLINK_SERVICE: { set: { isDeepLinkServiceInitialize: true } },
      DEEPLINK_SERVICE_IS_HANDLED: { set: { isDeepLinkServiceInitialize: false } },
      NAVIGATION_CHANGE: { set: ({ data }) => ({ currentPage: data.currentPage }) },
      HANDLE_URL_PARAMS: { set: ({ data }) => ({ deepLinkParams: data }) },
      RESET_URL_PARAMS: { set: { deepLinkParams: {} } },
      HANDLE_INITIAL_PARAMS: { set: ({ data }) => ({ initialParams: data }) },
      NOTIFICATION_OPENED: {},
      TAB_VIEW_CHANGE: {},
    },
  }),
  snackBar: container({
    state: initial.snackBar,
    steps: {
      OPEN_SNACKBAR: { set: ({ data }) => ({ open: true, data }) },
      START_SNACKBAR_CLOSE_ANIMATION: { set: { closeAnimation: true } },
      CLOSE_SNACKBAR: { set: initial.snackBar },
    },
  }),
  alert: container({
    state: initial.alert,
    steps: {
      SHOW_ALERT: { set: ({ options }) => ({ visible: true, options }) },
      HIDE_ALERT: { set: initial.alert },
    },
  }),
  language: container({
    state: initial.language,
    steps: {
      SET_LANGUAGE_PENDING: { set: { pending: true, error: null } },
      SET_LANGUAGE_FULFILLED: { set: ({ data }) => ({ pending: false, error: null, language: data }) },
      SET_LANGUAGE_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
      INIT_LANGUAGE_FULFILLED: { set: { init: true } },
    },
  }),
  currency: container({
    state: initial.currency,
    steps: {
      SET_CURRENCY_PENDING: { set: { pending: true, error: '', isSuccess: false } },
      SET_CURRENCY_FULFILLED: { set: ({ data }) => ({ pending: false, currency: data, error: '', isSuccess: true }) },
      SET_CURRENCY_FULFILLED_AS_INIT: { set: ({ data }) => ({ pending: false, currency: data, error: '' }) },
      SET_CURRENCY_REJECTED: { set: ({ error }) => ({ pending: false, error, isSuccess: false }) },
      RESET_PAGE_STATE: { set: { pending: false, error: '', isSuccess: false } },
    },
  }),
  modalView: container({
    state: initial.modalView,
    steps: {
      SHOW_MODAL_VIEW: { set: ({ children }) => ({ visible: true, children }) },
      HIDE_MODAL_VIEW: { set: initial.modalView },
    },
  }),
};
