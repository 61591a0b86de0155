import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';
import { needsShopper } from './personalRoutes';
import type { AllRoutes, Destination } from './routes';

/** The tabs, by the names that the shop's content has for them. */
const tabs = new Map<string, keyof AllRoutes>([
  ['HomePage', 'Home'],
  ['Home', 'Home'],
  ['Category', 'Category'],
  ['FavouriteTab', 'FavouriteTab'],
  ['Menu', 'MenuTab'],
  ['MenuTab', 'MenuTab'],
  ['AccountTab', 'AccountTab'],
]);

const destinationOf = (name: string, params?: object): Destination => {
  const screen = tabs.get(name);
  // By its own name a tab is found only from inside the tabs.
  if (screen) return { name: 'HomePage', params: { screen } };
  return { name, params: name === 'Languages' ? { ...params, language: ServiceContainer.get('language') } : params };
};

/** The sign-in page that leads on to `redirectPage`. */
export const signInBefore = (redirectPage: Destination): Destination => ({
  name: 'SignIn',
  params: { title: texts().signIn.PAGE_TITLE, redirectPage },
});

/** Where a link from outside the app's code leads at this moment: a guest signs in before a personal page. */
export const linkTo = (name: string, params?: object, authRequired = needsShopper(name)): Destination => {
  const destination = destinationOf(name, params);
  if (!authRequired || shopperOf(storeState()) !== undefined) return destination;
  return signInBefore(destination);
};
