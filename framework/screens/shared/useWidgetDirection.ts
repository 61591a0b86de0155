import { useNavigation, useRoute } from '@react-navigation/core';
import { linkTo } from '@/framework/core/navigation/linkTo';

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
  const opener = useRoute();
  return ({ url_direction: name, url, page_title: title = '' }: WidgetDirection) => {
    if (!name || name === 'None') return;
    const address = name === 'WebViewPages' ? { webViewUrl: url } : { url };
    const destination = linkTo(name, { ...address, title, safelyTranslation: true });
    // By its name alone, a page opened from one of its own kind would take that one's place.
    const key = destination.name === opener.name ? `${opener.key} ${url}` : undefined;
    navigation.dispatch({ type: 'NAVIGATE', payload: { ...destination, key } });
  };
};
