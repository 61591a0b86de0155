import { deviceStore } from '@/framework/core/deviceStore';
import { decoded } from '@/framework/core/formatting';
import { openOutside } from '@/framework/core/platform/openOutside';
import { linkTo } from './linkTo';

interface Navigation {
  dispatch: (action: { type: string; payload?: object }) => void;
}

/** The first step after start-up: by way of the introduction, unless a home tab is remembered. */
export const navigateRedirectorPage = async (widgets: object | undefined, navigation: Navigation) => {
  const tabName = await deviceStore.get('initiaTabName');
  const introduces = widgets && !Object.keys(widgets).some((key) => key === tabName);
  const app = { name: 'App', ...(introduces && { state: { routes: [{ name: 'RedirectorPage' }] } }) };
  navigation.dispatch({ type: 'RESET', payload: { index: 0, routes: [app] } });
};

const filtersOf = (query: string) =>
  query
    .replace('/', '')
    .split('&')
    .map((item) => {
      const [key = '', value = ''] = item.split('=');
      return { [key]: value.replaceAll('%20', ' ') };
    });

/** @edition Opens where a content item points. */
export const navigateToWidgetDirection = (direction?: string, address?: string, title = '', navigation?: Navigation) => {
  if (!direction || !address || !navigation) return;
  if (direction === 'Linking') return void openOutside(address);

  const [url, query] = decoded(address).split('?');
  const params = {
    title,
    ...(direction === 'WebViewPages' ? { webViewUrl: address } : { url }),
    filters: query ? filtersOf(query) : undefined,
    safelyTranslation: true,
  };
  navigation.dispatch({ type: 'NAVIGATE', payload: linkTo(direction, params) });
};

/** The route that opens a product of a list. */
export const productListToDetailParams = (isCombine: boolean | undefined) => (isCombine ? 'CombineDetail' : 'ProductDetail');
