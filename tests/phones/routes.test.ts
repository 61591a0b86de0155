import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native/pure';
import { needsShopper } from '@/framework/core/navigation/personalRoutes';
import type { RouteName, Routes } from '@/framework/core/navigation/routes';
import { keyOf } from '@/shop/orders/orderKey';
import { launch, onPhone, openWebView } from '@/tests/support/nativeApp';
import { find, findNativeView, findTabs, openRoute, readyMap, running, signIn } from '@/tests/support/nativeSteps';

const phone = onPhone();

interface Visit<Params> {
  asGuest?: true;
  prepare?: () => Promise<unknown>;
  params?: Params;
  /** A text that is there only once the screen has its data, or another way to wait for that. */
  shows: string | RegExp | (() => Promise<unknown>);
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
const visitsOf = (shopUrl: string): { [Name in RouteName]: Visit<Routes[Name]> } => ({
  RedirectorPage: { asGuest: true, prepare: () => AsyncStorage.removeItem('didAppLaunchBefore'), shows: 'DEVAM ET' },
  SignIn: { asGuest: true, shows: 'HIZLI GİRİŞ' },
  SignUp: { asGuest: true, shows: 'Zaten hesabınız var mı?' },
  ForgotPassword: { asGuest: true, shows: 'ŞİFRE YENİLEME LİNKİ GÖNDER' },
  GuestLogin: { asGuest: true, shows: 'Üye Olmadan Devam Et' },
  GuestLoginForm: { asGuest: true, shows: 'Gizlilik Politikası' },

  HomePage: { shows: 'Hafif kumaşlar, canlı renkler' },
  Category: { shows: 'Kaban' },
  Search: { shows: showsSuggestions },
  BarcodeScanner: { shows: () => findNativeView('CameraView') },

  ProductList: { params: { url: '/kadin/elbise/' }, shows: DRESS },
  ProductDetail: { params: { url: '/cicekli-v-yaka-elbise-cam-yesili/' }, shows: 'Hangi Mağazada Var?' },
  CombineDetail: { params: { url: '/keten-yaz-kombini/' }, shows: 'Kanvas Omuz Çantası' },
  Favourite: { shows: 'Örgü Koltuk Şalı' },
  MapView: { params: { initialLatLong: { latitude: 40.9876, longitude: 29.0288 }, zoom: 15, stock: 3 }, shows: showsMarker },

  Basket: { prepare: () => running.store().actionsOf('basket').addToCart({ pk: 5183 }, 1), shows: DRESS },
  Checkout: { shows: () => openWebView('GÜVENLİ SİPARİŞ') },
  ZuventaCheckout: { params: { ...PAGE, url: `${shopUrl}iletisim/` }, shows: () => openWebView(PAGE.title) },
  CheckoutSuccess: { params: { url: `/orders/completed/${keyOf({ pk: 501 })}/?format=json` }, shows: /^Sayın Ayşe Demir/ },

  Account: { shows: 'Merhaba Ayşe!' },
  AccountSettings: { shows: 'Üyeliği İptal Et' },
  UserInfo: { shows: 'Şifre Güncelleme' },
  Profile: { shows: '05/03/1990' },
  Email: { shows: showsField('ayse.demir@example.com') },
  Password: { shows: 'KAYDET' },
  Notifications: { shows: showsLabel(/E-posta ile/) },
  Address: { shows: /^Moda Cad/ },
  SaveAddress: { shows: 'Kurumsal' },
  Coupons: { shows: 'Doğum günü hediyesi' },
  Contact: { shows: 'İlgili Birim' },
  Languages: { shows: () => find('EN', 'radio') },

  Orders: { shows: 'Ödeme Alındı' },
  OrderDetail: { params: { orderId: 501 }, shows: 'ÖDEME ALINDI' },
  // It works on the order that was opened last.
  OrderCancel: { shows: /501002$/ },
  OldOrders: { shows: 'İade Edildi' },
  OldOrderDetail: { params: { orderId: 78 }, shows: 'Yün Kazak' },
  Refunds: { shows: 'İptal Edildi' },

  Menu: { shows: 'KAMPANYALAR' },
  DozovaRareMenu: { shows: 'Hakkımızda' },
  StoresMenu: { shows: 'Franchise' },
  SupportMenu: { shows: 'Sıkça Sorulan Sorular' },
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
  WebViewVideo: { params: { url: `${shopUrl}widgets/video-yaz-kombin/` }, shows: () => findNativeView('RNCWebView') },
});

const visit = async (name: RouteName, { prepare, params, shows }: Visit<object | undefined>) => {
  const { navigationRef } = running.navigation();
  const isOn = (route: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route), { interval: 5 });

  await prepare?.();
  openRoute(name, params);
  await isOn(name === 'HomePage' ? 'Home' : name);
  await (typeof shows === 'function' ? shows() : screen.findAllByText(shows));
  if (navigationRef.canGoBack()) navigationRef.goBack();
  await isOn('Home');
};

test('every route shows the data of the shop, without a warning and without text outside Text', async () => {
  process.env.EXPO_PUBLIC_HAS_GOOGLE_API_KEY = 'true';
  const visits = Object.entries(visitsOf(phone.shop.url)) as [RouteName, Visit<object | undefined>][];
  const visitAll = async (asGuest?: true) => {
    for (const [name, row] of visits.filter(([, row]) => row.asGuest === asGuest)) {
      await visit(name, row).catch((error: Error) => {
        throw new Error(`${name}: ${error.message}`);
      });
    }
  };

  await launch();
  await findTabs();
  await visitAll(true);
  await signIn();
  await visitAll();
});

test('of the screens that show one shopper’s data, only the contact form opens for a guest', () => {
  const { routeTable }: typeof import('@/src/router/routeTable') = require('@/src/router/routeTable');
  const personal = Object.entries(routeTable).filter(([, getScreen]) => getScreen().name === 'PersonalScreen');
  expect(personal.map(([name]) => name).filter((name) => !needsShopper(name))).toEqual(['Contact']);
});
