import { account } from './account';
import { accountSettings } from './accountSettings';
import { address } from './address';
import { barcodeScanner } from './barcodeScanner';
import { basket } from './basket';
import { category } from './category';
import { changeEmail } from './changeEmail';
import { changePassword } from './changePassword';
import { checkoutSuccess } from './checkoutSuccess';
import { combine } from './combine';
import { components } from './components';
import { contact } from './contact';
import { coupons } from './coupons';
import { currency } from './currency';
import { custom } from './custom';
import { customPage } from './customPage';
import { elements } from './elements';
import { faq } from './faq';
import { favouriteList } from './favouriteList';
import { forgotPassword } from './forgotPassword';
import { forms } from './forms';
import { guestLogin } from './guestLogin';
import { guestLoginForm } from './guestLoginForm';
import { homePage } from './homePage';
import { landingPageDetail } from './landingPageDetail';
import { languages } from './languages';
import { loyalty } from './loyalty';
import { mapView } from './mapView';
import { menu } from './menu';
import { notifications } from './notifications';
import { orders } from './orders';
import { partials } from './partials';
import { productDetail } from './productDetail';
import { productList } from './productList';
import { profile } from './profile';
import { redirectorPage } from './redirectorPage';
import { search } from './search';
import { sidebar } from './sidebar';
import { signIn } from './signIn';
import { signUp } from './signUp';
import { specialPages } from './specialPages';
import { stores } from './stores';
import { webCheckout } from './webCheckout';
import { webViewPages } from './webViewPages';
import { webViewVideo } from './webViewVideo';
import { zuventa } from './zuventa';

/** The style registry: every class that a component or screen may name. A namespace's file runs at its first use. */
export const styles = {
  productDetail: () => productDetail,
  basket: () => basket,
  forms: () => forms,
  forgotPassword: () => forgotPassword,
  signIn: () => signIn,
  changeEmail: () => changeEmail,
  address: () => address,
  signUp: () => signUp,
  profile: () => profile,
  contact: () => contact,
  changePassword: () => changePassword,
  orders: () => orders,
  favouriteList: () => favouriteList,
  productList: () => productList,
  guestLogin: () => guestLogin,
  guestLoginForm: () => guestLoginForm,
  notifications: () => notifications,
  coupons: () => coupons,
  combine: () => combine,
  components: () => components,
  elements: () => elements,
  account: () => account,
  languages: () => languages,
  custom: () => custom,
  webViewPages: () => webViewPages,
  homePage: () => homePage,
  redirectorPage: () => redirectorPage,
  search: () => search,
  sidebar: () => sidebar,
  category: () => category,
  webCheckout: () => webCheckout,
  checkoutSuccess: () => checkoutSuccess,
  mapView: () => mapView,
  barcodeScanner: () => barcodeScanner,
  webViewVideo: () => webViewVideo,
  accountSettings: () => accountSettings,
  partials: () => partials,
  stores: () => stores,
  faq: () => faq,
  landingPageDetail: () => landingPageDetail,
  menu: () => menu,
  customPage: () => customPage,
  specialPages: () => specialPages,
  loyalty: () => loyalty,
  currency: () => currency,
  zuventa: () => zuventa,
};
