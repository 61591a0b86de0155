import { useNavigation } from '@react-navigation/core';

/** Where an item of the shop's content leads, as its editors wrote it. */
export interface WidgetDirection {
  /** The name of a route. */
  url_direction?: string;
  url?: string;
  page_title?: string;
}

/** Opens what a content item points at. A direction that names no route, such as "None", changes nothing. */
export const useWidgetDirection = () => {
  const navigation = useNavigation();
  return ({ url_direction: name, url, page_title: title = '' }: WidgetDirection) => {
    if (!name || name === 'None') return;
    const address = name === 'WebViewPages' ? { webViewUrl: url } : { url };
    navigation.dispatch({ type: 'NAVIGATE', payload: { name, params: { ...address, title, safelyTranslation: true } } });
  };
};
