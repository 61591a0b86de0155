import { screen, userEvent, waitFor } from '@testing-library/react-native/pure';
import type { Json } from '@/framework/core/http/request';
import type { RouteName } from '@/framework/core/navigation/routes';
import type { State } from '@/framework/core/store/types';
import { AYSE, PASSWORD } from './shoppers';

// What a shopper does in the app that `nativeApp` has launched. Each step waits for its element.

type Name = string | RegExp;

export const find = (name: Name, role = 'button') => screen.findByRole(role, { name });

const pressAt =
  (place: number) =>
  async (name: Name, role = 'button') =>
    userEvent.press((await screen.findAllByRole(role, { name, disabled: false })).at(place) as Json);

/** A modal doesn't shield the screen below it here, so where names repeat the last one is meant. */
export const press = pressAt(-1);
/** For the rows of a list. */
export const pressFirst = pressAt(0);

export const fill = async (label: string, text: string) =>
  userEvent.paste((await screen.findAllByLabelText(label)).at(-1) as Json, text);

/** The views of one native component, such as a camera or a map, which have no role. */
export const nativeViews = (name: string): Json[] => screen.root.findAll(({ type }: Json) => type === name);

export const findNativeView = (name: string): Promise<Json> =>
  waitFor(() => {
    const view = nativeViews(name).at(-1);
    if (!view) throw new Error(`No ${name} is rendered`);
    return view;
  });

/** The native map, once it has said that it is laid out and ready. */
export const readyMap = async () => {
  const map = await findNativeView('RNMapsMapView');
  map.props.onLayout();
  map.props.onMapReady({ nativeEvent: {} });
  return map;
};

/** Each launch loads all modules anew, so what a test file imports is another copy than the running app's. */
export const running = {
  reactNative: (): Json => require('react-native'),
  navigation: (): typeof import('@/framework/core/navigation/service') => require('@/framework/core/navigation/service'),
  store: (): typeof import('@/framework/core/store/hooks') => require('@/framework/core/store/hooks'),
  snackBar: (): typeof import('@/framework/core/actions/snackBar') => require('@/framework/core/actions/snackBar'),
  state: (): State => require('@/framework/core/serviceContainer').ServiceContainer.get('store').getState(),
};

export const findTabs = () => find('Anasayfa', 'tab');

/** Opens a route over the tabs, for screens that no row or link leads to. Call it once the tabs have shown. */
export const openRoute = (screen: RouteName, params?: object) =>
  running.navigation().NavigationService.navigate({ name: 'App', params: { screen, params } });

/** Signs Ayşe in on the form that is open. */
export const submitSignIn = async () => {
  await fill('E-Posta Adresiniz', AYSE);
  await fill('Şifreniz', PASSWORD);
  await press('GİRİŞ YAP');
};

/** From the tabs to the tabs. */
export const signIn = async () => {
  await press('Profil', 'tab');
  await submitSignIn();
  await findTabs();
};
