import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native/pure';
import type { RouteName, Routes } from '@/framework/core/navigation/routes';
import { keyOf } from '@/shop/orders/orderKey';
import { openWebView } from './nativeApp';
import { find, findNativeView, openRoute, readyMap, running } from './nativeSteps';

export interface Visit<Params = object | undefined> {
  asGuest?: true;
  prepare?: () => Promise<unknown>;
  params?: Params;
  /** A text that is there only once the screen has its data, or another way to wait for that. */
  shows: string | RegExp | (() => Promise<unknown>);
  /** It shows that without a connection too: it asks the shop for nothing, or for nothing new. */
  isAtHand?: true;
}

const DRESS = 'Çiçekli V Yaka Elbise';
const PAGE = { title: 'Sayfa', safelyTranslation: true };

const showsField = (value: string) => () => screen.findByDisplayValue(value);
const showsLabel = (label: string | RegExp) => () => screen.findAllByLabelText(label);
const showsSuggestions = async () => {
  await userEvent.paste(await screen.findByDisplayValue(''), 'çiçekli');
  await screen.findByText(DRESS);
};
const showsMarker = async () => {
  await readyMap();
  await findNativeView('RNMapsMarker');
};

/** The compiler asks for a row for every new route. Rows are visited in this order, a guest's first. */
const rowsOf = (shopUrl: string): { [Name in RouteName]: Visit<Routes[Name]> } => ({
  RedirectorPage: {
    asGuest: true,
    prepare: () => AsyncStorage.removeItem('didAppLaunchBefore'),
    shows: 'DEVAM ET',
    isAtHand: true,
  },
  SignIn: { asGuest: true, shows: 'HIZLI GİRİŞ' },
  SignUp: { asGuest: true, shows: 'Zaten hesabınız var mı?', isAtHand: true },
  ForgotPassword: { asGuest: true, shows: 'ŞİFRE YENİLEME LİNKİ GÖNDER', isAtHand: true },
  GuestLogin: { asGuest: true, shows: 'Üye Olmadan Devam Et', isAtHand: true },
  GuestLoginForm: { asGuest: true, shows: 'Gizlilik Politikası', isAtHand: true },

  HomePage: { shows: 'Hafif kumaşlar, canlı renkler', isAtHand: true },
  Category: { shows: 'Kaban', isAtHand: true },
  Search: { shows: showsSuggestions },
  BarcodeScanner: { shows: () => findNativeView('CameraView'), isAtHand: true },

  ProductList: { params: { url: '/kadin/elbise/' }, shows: DRESS },
  ProductDetail: { params: { url: '/cicekli-v-yaka-elbise-cam-yesili/' }, shows: 'Hangi Mağazada Var?' },
  CombineDetail: { params: { url: '/keten-yaz-kombini/' }, shows: 'Kanvas Omuz Çantası' },
  Favourite: { shows: 'Örgü Koltuk Şalı' },
  MapView: { params: { initialLatLong: { latitude: 40.9876, longitude: 29.0288 }, zoom: 15, stock: 3 }, shows: showsMarker },

  Basket: { prepare: () => running.store().actionsOf('basket').addToCart({ pk: 5183 }, 1), shows: DRESS, isAtHand: true },
  Checkout: { shows: () => openWebView('GÜVENLİ SİPARİŞ') },
  ZuventaCheckout: { params: { ...PAGE, url: `${shopUrl}iletisim/` }, shows: () => openWebView(PAGE.title) },
  CheckoutSuccess: { params: { url: `/orders/completed/${keyOf({ pk: 501 })}/?format=json` }, shows: /^Sayın Ayşe Demir/ },

  Account: { shows: 'Merhaba Ayşe!', isAtHand: true },
  AccountSettings: { shows: 'Üyeliği İptal Et', isAtHand: true },
  UserInfo: { shows: 'Şifre Güncelleme', isAtHand: true },
  Profile: { shows: '05/03/1990', isAtHand: true },
  Email: { shows: showsField('ayse.demir@example.com'), isAtHand: true },
  Password: { shows: 'KAYDET', isAtHand: true },
  Notifications: { shows: showsLabel(/E-posta ile/), isAtHand: true },
  Address: { shows: /^Moda Cad/ },
  SaveAddress: { shows: 'Kurumsal', isAtHand: true },
  Coupons: { shows: 'Doğum günü hediyesi' },
  Contact: { shows: 'İlgili Birim', isAtHand: true },
  Languages: { shows: () => find('EN', 'radio'), isAtHand: true },

  Orders: { shows: 'Ödeme Alındı' },
  OrderDetail: { params: { orderId: 501 }, shows: 'ÖDEME ALINDI' },
  // It works on the order that was opened last.
  OrderCancel: { shows: /501002$/ },
  OldOrders: { shows: 'İade Edildi' },
  OldOrderDetail: { params: { orderId: 78 }, shows: 'Yün Kazak' },
  Refunds: { shows: 'İptal Edildi' },

  Menu: { shows: 'KAMPANYALAR', isAtHand: true },
  DozovaRareMenu: { shows: 'Hakkımızda', isAtHand: true },
  StoresMenu: { shows: 'Franchise', isAtHand: true },
  SupportMenu: { shows: 'Sıkça Sorulan Sorular', isAtHand: true },
  Stores: { shows: showsMarker },
  Corporate: { shows: '1985’ten beri' },
  Help: { shows: 'İade ve Değişim' },
  Faq: { shows: 'İade ve Değişim' },
  Agreements: { shows: 'Üyelik Sözleşmesi' },
  Loyalty: { shows: 'Carvelle nedir?' },
  SpecialPages: { shows: 'Hediye Fikirleri' },
  CustomPage: { params: { customPageParams: [{ key: 'campaigns' }] }, shows: 'Üçüncü Havlu Bizden' },
  LandingPageDetail: { params: { widgetSlug: 'landing-atolye' }, shows: 'Atölyenin hikâyesi' },
  WebViewPages: { params: { ...PAGE, webViewUrl: `${shopUrl}iletisim/` }, shows: () => openWebView(PAGE.title) },
  WebViewVideo: {
    params: { url: `${shopUrl}widgets/video-yaz-kombin/` },
    shows: () => findNativeView('RNCWebView'),
    isAtHand: true,
  },
});

export const visitsOf = (shopUrl: string) => Object.entries(rowsOf(shopUrl)) as [RouteName, Visit][];

const isOn = (route: string) =>
  waitFor(() => expect(running.navigation().navigationRef.getCurrentRoute()?.name).toBe(route), { interval: 5 });

export const open = async (name: RouteName, { params }: Visit) => {
  openRoute(name, params);
  await isOn(name === 'HomePage' ? 'Home' : name);
};

export const findData = ({ shows }: Visit) => (typeof shows === 'function' ? shows() : screen.findAllByText(shows));

export const leave = async () => {
  const { navigationRef } = running.navigation();
  if (navigationRef.canGoBack()) navigationRef.goBack();
  await isOn('Home');
};
