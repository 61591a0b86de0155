import type { LanguageEntry } from '@/framework/core/locale/LanguageEntry';
import type { Translation } from '@/framework/core/locale/Translation';
import type { State } from '@/framework/core/store/types';
import type { ProductListRoute } from './productListRoutes';

/** The parameters that every route accepts. */
export interface RouteParams {
  title?: Translation | string;
  /** The title is the shop's own words, not a text entry. */
  safelyTranslation?: boolean;
  backButtonVisible?: boolean;
  headerSettings?: { excluded?: ('left' | 'right')[] };
  /** The header's left button opens the side menu. */
  isDrawerScreen?: boolean;
  fromDeeplink?: boolean;
  extractedUriParts?: { extractedParts: unknown; newUrl: string };
}

export interface TabParams extends RouteParams {
  label?: Translation;
  icon?: string;
  authRequired?: boolean;
  /** Where a guest is sent instead of to the tab. */
  redirect?: { route?: RouteName; params?: RouteParams };
  routeName?: string;
}

/** A route with all that it takes to open it. */
export interface Destination {
  name: string;
  key?: string;
  params?: object;
}

/** A dialog that opens when the shopper arrives on a route. */
export interface RouteNotice {
  routeName: string;
  options: { title: string; description: string; buttonText: string };
}

/** A picture with words on it, above a product list. */
export interface ListBanner {
  image?: string;
  title?: string;
  text?: string;
  titleColor?: string;
  textColor?: string;
}

type Plain = RouteParams | undefined;
type Needs<Params> = RouteParams & Params;
type Takes<Params> = (RouteParams & Partial<Params>) | undefined;

/**
 * Every place in the app and what it takes to go there. Links, widgets, menus and analytics use these names,
 * so a name is never changed lightly.
 */
export type Routes = {
  ProductDetail: Needs<{ url: string }>;
  ProductList: Takes<{
    url: string;
    /** Which of the product lists' states the screen works on. */
    routeName: ProductListRoute;
    filters: Record<string, string | number>[];
    sorters: { sorter: string }[];
    banner: ListBanner;
    /** The scanned code that the list was opened for. */
    searchKey: string;
    /** Another one starts the list at its top. */
    key: string;
  }>;
  Favourite: Plain;
  Basket: Plain;
  ForgotPassword: Plain;
  SignIn: Takes<{
    /** What opens after the sign-in. */
    redirectPage: Destination;
    /** The only shopper for whom it opens, by their key. */
    redirectOwner: number;
  }>;
  SignUp: Plain;
  Email: Plain;
  Address: Plain;
  /** With `data` the form edits that address. */
  SaveAddress: Takes<{ data: State['address']['address'][number] }>;
  Profile: Plain;
  Contact: Plain;
  Password: Plain;
  Orders: Plain;
  OrderDetail: Needs<{ orderId: number | string }>;
  /** The order of this id is loaded where a new sign-in has left none to cancel. */
  OrderCancel: Takes<{ orderId: number | string }>;
  GuestLogin: Plain;
  GuestLoginForm: Plain;
  OldOrders: Plain;
  Notifications: Plain;
  Coupons: Plain;
  Refunds: Plain;
  CombineDetail: Needs<{ url: string }>;
  OldOrderDetail: Needs<{ orderId: number | string }>;
  Account: Plain;
  Languages: Takes<{ language: LanguageEntry }>;
  WebViewPages: Needs<{ webViewUrl: string }>;
  RedirectorPage: Plain;
  Search: Takes<{ searchKey: string }>;
  Category: Plain;
  CheckoutSuccess: Needs<{ url: string }>;
  Checkout: Plain;
  MapView: Takes<{
    /** Whether the map follows the shopper. */
    watchPosition: boolean;
    initialLatLong: { latitude: number; longitude: number };
    zoom: number;
    /** Pieces of a product in the store that is shown. */
    stock: number;
    /** Handed to the position watch. */
    geolocationOptions: object;
  }>;
  BarcodeScanner: Takes<{
    /** The route that replaces the scanner after a read. */
    navigateAfterScan: 'ProductList';
    url: string;
  }>;
  WebViewVideo: Needs<{ url: string }>;
  HomePage: Takes<{ widgetsUrl: string; searchKey: string }>;
  AccountSettings: Plain;
  Corporate: Plain;
  Help: Plain;
  UserInfo: Plain;
  Stores: Plain;
  Faq: Plain;
  LandingPageDetail: Takes<{ widgetSlug: string; url: string }>;
  /** The page components to render, in order. */
  CustomPage: Takes<{ customPageParams: readonly { key: string }[] }>;
  SpecialPages: Plain;
  Menu: Plain;
  DozovaRareMenu: Plain;
  StoresMenu: Plain;
  SupportMenu: Plain;
  Agreements: Plain;
  Loyalty: Plain;
  ZuventaCheckout: Needs<{ url: string }>;
};
export type RouteName = keyof Routes;

/** With the routes that hold others: the root's two, and the tabs. */
export type AllRoutes = Routes & {
  Initial: undefined;
  App: undefined;
  Home: TabParams | undefined;
  FavouriteTab: TabParams | undefined;
  MenuTab: TabParams | undefined;
  AccountTab: TabParams | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AllRoutes {}
  }
}
