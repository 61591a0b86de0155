import type { ReactNode } from 'react';
import type { RouteName } from '@/framework/core/navigation/routes';
import { Account } from '@/framework/screens/account/account';
import { AccountSettings } from '@/framework/screens/account/accountSettings';
import { Address } from '@/framework/screens/account/address';
import { ChangeEmail } from '@/framework/screens/account/changeEmail';
import { ChangePassword } from '@/framework/screens/account/changePassword';
import { Contact } from '@/framework/screens/account/contact';
import { Coupons } from '@/framework/screens/account/coupons';
import { Languages } from '@/framework/screens/account/languages';
import { Notifications } from '@/framework/screens/account/notifications';
import { Profile } from '@/framework/screens/account/profile';
import { SaveAddress } from '@/framework/screens/account/saveAddress';
import { UserInfo } from '@/framework/screens/account/userInfo';
import { RedirectorPage } from '@/framework/screens/app/redirectorPage';
import { Basket } from '@/framework/screens/buying/basket';
import { WebCheckout } from '@/framework/screens/buying/checkout';
import { CheckoutSuccess } from '@/framework/screens/buying/checkoutSuccess';
import { GuestLoginForm } from '@/framework/screens/buying/guestLoginForm';
import { ZuventaCheckout } from '@/framework/screens/buying/zuventaCheckout';
import { Combine } from '@/framework/screens/catalogue/combine';
import { FavouriteList } from '@/framework/screens/catalogue/favouriteList';
import { MapView } from '@/framework/screens/catalogue/mapView';
import { ProductDetail } from '@/framework/screens/catalogue/productDetail';
import { ProductList } from '@/framework/screens/catalogue/productList';
import { Agreements } from '@/framework/screens/content/agreements';
import { Corporate } from '@/framework/screens/content/corporate';
import { CustomPage } from '@/framework/screens/content/customPage';
import { Faq } from '@/framework/screens/content/faq';
import { Help } from '@/framework/screens/content/help';
import { LandingPageDetail } from '@/framework/screens/content/landingPageDetail';
import { Loyalty } from '@/framework/screens/content/loyalty';
import { DozovaRareMenu, Menu, StoresMenu, SupportMenu } from '@/framework/screens/content/menu';
import { SpecialPages } from '@/framework/screens/content/specialPages';
import { Stores } from '@/framework/screens/content/stores';
import { WebViewPages } from '@/framework/screens/content/webViewPages';
import { WebViewVideo } from '@/framework/screens/content/webViewVideo';
import { BarcodeScanner } from '@/framework/screens/discovery/barcodeScanner';
import { Category } from '@/framework/screens/discovery/category';
import { HomePage } from '@/framework/screens/discovery/home';
import { Search } from '@/framework/screens/discovery/search';
import { CancelRefund } from '@/framework/screens/orders/cancelRefund';
import { OldOrderDetail } from '@/framework/screens/orders/oldOrderDetail';
import { OldOrders } from '@/framework/screens/orders/oldOrders';
import { OrderDetail } from '@/framework/screens/orders/orderDetail';
import { Orders } from '@/framework/screens/orders/orders';
import { Refunds } from '@/framework/screens/orders/refunds';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { ForgotPassword } from '@/framework/screens/signingIn/forgotPassword';
import { GuestLogin } from '@/framework/screens/signingIn/guestLogin';
import { SignIn } from '@/framework/screens/signingIn/signIn';
import { SignUp } from '@/framework/screens/signingIn/signUp';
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
  Favourite: () => FavouriteList,
  Basket: () => Basket,
  ForgotPassword: () => ForgotPassword,
  SignIn: () => SignIn,
  SignUp: () => SignUp,
  Email: () => ChangeEmail,
  Address: () => Address,
  SaveAddress: () => SaveAddress,
  Profile: () => Profile,
  Contact: () => Contact,
  Password: () => ChangePassword,
  Orders: () => Orders,
  OrderDetail: () => OrderDetail,
  OrderCancel: () => CancelRefund,
  GuestLogin: () => GuestLogin,
  GuestLoginForm: () => GuestLoginForm,
  OldOrders: () => OldOrders,
  Notifications: () => Notifications,
  Coupons: () => Coupons,
  Refunds: () => Refunds,
  CombineDetail: () => Combine,
  OldOrderDetail: () => OldOrderDetail,
  Account: () => Account,
  Languages: () => Languages,
  WebViewPages: () => WebViewPages,
  RedirectorPage: () => RedirectorPage,
  Search: () => Search,
  Category: () => Category,
  CheckoutSuccess: () => CheckoutSuccess,
  Checkout: () => WebCheckout,
  MapView: needing(['VoreltMaps', 'VoreltLocation'], 'vorelt-maps and vorelt-location', () => MapView),
  BarcodeScanner: needing(['VoreltBarcodeScanner'], 'vorelt-barcode-scanner', () => BarcodeScanner),
  WebViewVideo: () => WebViewVideo,
  HomePage: () => HomePage,
  AccountSettings: () => AccountSettings,
  Corporate: () => Corporate,
  Help: () => Help,
  UserInfo: () => UserInfo,
  Stores: needing(['VoreltMaps'], 'vorelt-maps', () => Stores),
  Faq: () => Faq,
  LandingPageDetail: () => LandingPageDetail,
  CustomPage: () => CustomPage,
  SpecialPages: () => SpecialPages,
  Menu: () => Menu,
  DozovaRareMenu: () => DozovaRareMenu,
  StoresMenu: () => StoresMenu,
  SupportMenu: () => SupportMenu,
  Agreements: () => Agreements,
  Loyalty: () => Loyalty,
  ZuventaCheckout: () => ZuventaCheckout,
};
