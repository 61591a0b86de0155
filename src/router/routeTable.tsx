import type { ReactNode } from 'react';
import type { RouteName } from '@/framework/core/navigation/routes';
import { RedirectorPage } from '@/framework/screens/app/redirectorPage';
import { Basket } from '@/framework/screens/buying/basket';
import { WebCheckout } from '@/framework/screens/buying/checkout';
import { CheckoutSuccess } from '@/framework/screens/buying/checkoutSuccess';
import { GuestLoginForm } from '@/framework/screens/buying/guestLoginForm';
import { MapView } from '@/framework/screens/catalogue/mapView';
import { ProductDetail } from '@/framework/screens/catalogue/productDetail';
import { ProductList } from '@/framework/screens/catalogue/productList';
import { Stores } from '@/framework/screens/content/stores';
import { BarcodeScanner } from '@/framework/screens/discovery/barcodeScanner';
import { Category } from '@/framework/screens/discovery/category';
import { HomePage } from '@/framework/screens/discovery/home';
import { Search } from '@/framework/screens/discovery/search';
import { Placeholder } from '@/framework/screens/placeholder';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { ForgotPassword } from '@/framework/screens/signingIn/forgotPassword';
import { GuestLogin } from '@/framework/screens/signingIn/guestLogin';
import { SignIn } from '@/framework/screens/signingIn/signIn';
import { EmptyView } from '@/framework/ui/kit';
import { pluginRegistry } from '@/plugins';

/** Without its plug-ins a screen gives way to a notice that names them. */
const needing = <Screen,>(plugins: string[], moduleName: string, getScreen: () => Screen) => {
  const notice = <EmptyView moduleName={moduleName} />;
  const renderNotice = () => notice;
  return plugins.every((key) => key in pluginRegistry) ? getScreen : () => renderNotice;
};

/** The screen behind each route name. Each stands in a function, so that its code first runs when it is opened. */
export const routeTable: { [Name in RouteName]: () => (screen: ScreenProps<Name>) => ReactNode } = {
  ProductDetail: () => ProductDetail,
  ProductList: () => ProductList,
  Favourite: () => Placeholder,
  Basket: () => Basket,
  ForgotPassword: () => ForgotPassword,
  SignIn: () => SignIn,
  SignUp: () => Placeholder,
  Email: () => Placeholder,
  Address: () => Placeholder,
  SaveAddress: () => Placeholder,
  Profile: () => Placeholder,
  Contact: () => Placeholder,
  Password: () => Placeholder,
  Orders: () => Placeholder,
  OrderDetail: () => Placeholder,
  OrderCancel: () => Placeholder,
  GuestLogin: () => GuestLogin,
  GuestLoginForm: () => GuestLoginForm,
  OldOrders: () => Placeholder,
  Notifications: () => Placeholder,
  Coupons: () => Placeholder,
  Refunds: () => Placeholder,
  CombineDetail: () => Placeholder,
  OldOrderDetail: () => Placeholder,
  Account: () => Placeholder,
  Languages: () => Placeholder,
  WebViewPages: () => Placeholder,
  RedirectorPage: () => RedirectorPage,
  Search: () => Search,
  Category: () => Category,
  CheckoutSuccess: () => CheckoutSuccess,
  Checkout: () => WebCheckout,
  MapView: needing(['VoreltMaps', 'VoreltLocation'], 'vorelt-maps and vorelt-location', () => MapView),
  BarcodeScanner: needing(['VoreltBarcodeScanner'], 'vorelt-barcode-scanner', () => BarcodeScanner),
  WebViewVideo: () => Placeholder,
  HomePage: () => HomePage,
  AccountSettings: () => Placeholder,
  Corporate: () => Placeholder,
  Help: () => Placeholder,
  UserInfo: () => Placeholder,
  Stores: needing(['VoreltMaps'], 'vorelt-maps', () => Stores),
  Faq: () => Placeholder,
  LandingPageDetail: () => Placeholder,
  CustomPage: () => Placeholder,
  SpecialPages: () => Placeholder,
  Menu: () => Placeholder,
  DozovaRareMenu: () => Placeholder,
  StoresMenu: () => Placeholder,
  SupportMenu: () => Placeholder,
  Agreements: () => Placeholder,
  Loyalty: () => Placeholder,
  ZuventaCheckout: () => Placeholder,
};
