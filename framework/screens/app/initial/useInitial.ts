import { useEffect, useEffectEvent, useState } from 'react';
import { initFulfilled, selectStartLanguage } from '@/framework/core/actions/languageActions';
import { restoreCookies } from '@/framework/core/http/sessionCookies';
import { navigateRedirectorPage } from '@/framework/core/navigation/helpers';
import { goHome, NavigationService } from '@/framework/core/navigation/service';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { shouldInitializeDeepLinkService } from '@/framework/core/store/appEvents';
import { actionsOf, dispatch, useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

/** The home tabs get this long to stand before a link from the start-up opens a screen over them. */
const LINKS_WAIT = 500;

/** The start-up screen waits no longer than this. The requests go on, and their late responses still fill the tabs. */
const START_TIMEOUT = 15_000;

/** The start, in its order: kept cookie, token, language and currency, then shopper, menu and home widgets. */
export const useInitial = ({ navigation }: ScreenProps<'Initial'>) => {
  const [hasToken, setHasToken] = useState(false);
  const [hasLanguage, setHasLanguage] = useState(false);
  const [isTimedOut, setTimedOut] = useState(false);
  const { hasData, widgets } = useFields(({ auth, widgets }) => ({
    hasData: auth.indexCompleted && !widgets.pending,
    widgets: widgets.widgets,
  }));

  useEffect(() => {
    void restoreCookies()
      .then(() => actionsOf('auth').getCsrf())
      .then(() => setHasToken(true));
  }, []);

  useEffect(() => {
    const timer = setTimeout(async () => {
      // The tabs can't render without a language.
      await selectStartLanguage();
      dispatch(initFulfilled());
      setTimedOut(true);
    }, START_TIMEOUT);
    return () => clearTimeout(timer);
  }, []);

  const onInitEnd = () => {
    void actionsOf('auth').getCurrentUser();
    void actionsOf('menu').fetchMenu();
    void actionsOf('widgets').fetchWidgets();
    setHasLanguage(true);
  };

  const isOver = (hasLanguage && hasData) || isTimedOut;
  const leave = useEffectEvent(async () => {
    if (ServiceContainer.get('themeConfig').appSettings.SPLASH_SCREEN) await navigateRedirectorPage(widgets, navigation);
    else goHome();

    setTimeout(() => {
      shouldInitializeDeepLinkService();
      NavigationService.navigationOnReady();
    }, LINKS_WAIT);
  });
  useEffect(() => {
    if (isOver) void leave();
  }, [isOver]);

  // What the services have begun outlives this screen, so they are mounted before it leaves.
  return { startsServices: hasToken || isTimedOut, onInitEnd };
};

export type InitialScreen = ReturnType<typeof useInitial>;
