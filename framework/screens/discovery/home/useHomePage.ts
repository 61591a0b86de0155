import { useIsFocused } from '@react-navigation/core';
import { useEffect, useEffectEvent } from 'react';
import { useWidgetFetch } from '@/framework/containers/widgets/useWidgetFetch';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useBriefWait } from '@/framework/screens/shared/useBriefWait';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';

/** The strip pushes the widgets down when it arrives, so they wait for it out of sight, but no longer than this. */
const STRIP_WAIT = 500;

/** Without a widget the page is blank, and the phone may not notice that the shop can be reached again. */
const LOAD_AGAIN = 10_000;

export const useHomePage = ({ route }: ScreenProps<'HomePage'>) => {
  const widgetsUrl = route.params?.widgetsUrl;
  useEffect(() => {
    if (widgetsUrl) void actionsOf('widgets').fetchWidgets(widgetsUrl);
  }, [widgetsUrl]);

  const strip = useWidgetFetch(ServiceContainer.get('integrationMaps').urls.TEXT_ICON_BANNER_WIDGET);
  const awaitsStrip = useBriefWait(strip.loading, STRIP_WAIT);

  const { isLoading, ...fields } = useFields(({ widgets: { pending, isLoading, widgets } }) => ({ pending, isLoading, widgets }));
  const hasData = Object.values(fields.widgets).some((group) => group.some(({ widgetData }) => widgetData));
  const load = () => actionsOf('widgets').fetchWidgets(widgetsUrl);
  const { failed } = useLoadAgain({ hasData, isLoading, load });
  const isBlank = useIsFocused() && failed;
  const loadAgain = useEffectEvent(load);
  useEffect(() => {
    if (!isBlank) return undefined;
    const timer = setTimeout(() => loadAgain(), LOAD_AGAIN);
    return () => clearTimeout(timer);
  }, [isBlank]);
  // A 404 is a strip that the editors have taken down.
  useLoadAgain({
    hasData: strip.data !== undefined || strip.error?.response?.status === 404,
    isLoading: strip.loading,
    load: strip.reload,
  });

  return { ...fields, searchKey: route.params?.searchKey, strip: strip.data, awaitsStrip };
};

export type HomePageScreen = ReturnType<typeof useHomePage>;
