import { expect, type Page } from '@playwright/test';
import { staticTextMaps as texts } from '@/config/staticTextMaps';
import type { Translation } from '@/framework/core/locale/Translation';
import type { RouteName } from '@/framework/core/navigation/routes';
import { keyOf } from '@/shop/orders/orderKey';
import type { Shop } from '@/shop/server';

/** The name of a button to press, or any other action. */
type Step = string | RegExp | ((page: Page) => Promise<unknown>);

/** A route with real data, and the steps that open its sheets and dialogs. */
interface Stop {
  route: RouteName;
  params?: object | ((shop: Shop) => object);
  steps?: Step[];
}

const tapFirst = (role: 'link' | 'checkbox' | 'switch') => (page: Page) => page.getByRole(role).first().tap();
const type = (text: string) => (page: Page) => page.getByRole('textbox').or(page.getByRole('searchbox')).first().fill(text);
const closeDialog = async (page: Page) => {
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

const titled = (route: RouteName, title: Translation, ...steps: Step[]): Stop => ({ route, params: { title }, steps });
const inTab = (screen: string, ...steps: Step[]): Stop => ({ route: 'HomePage', params: { screen }, steps });
const named = (title: string, params?: object) => ({ title, safelyTranslation: true, ...params });
const product = (url: string, ...steps: Step[]): Stop => ({ route: 'ProductDetail', params: named('Ürün', { url }), steps });
const order = (orderId: number) => ({ orderId, title: texts.orderDetail.PAGE_TITLE });

export const KADIKOY = { latitude: 40.9876, longitude: 29.0288 };

/** Every screen of the app, by area, for Ayşe with a filled basket. The steps also reach the routes that need an earlier screen's data. */
export const tour: Record<string, Stop[]> = {
  discovery: [
    inTab('Home'),
    inTab('Category', 'Elbise'),
    titled('Search', texts.search.PAGE_TITLE, type('elbise')),
    titled('BarcodeScanner', texts.barcodeScanner.PAGE_TITLE),
  ],
  lists: [
    {
      route: 'ProductList',
      params: named('Elbise', { url: '/kadin/elbise/' }),
      steps: ['Filtrele', 'Beden', 'Fiyat', closeDialog, 'Sırala', closeDialog, 'Sepete Ekle'],
    },
    inTab('FavouriteTab', 'Sepete Ekle'),
    { route: 'CombineDetail', params: named('Keten Yaz Kombini', { url: '/keten-yaz-kombini/' }) },
    { route: 'MapView', params: named('Kadıköy', { initialLatLong: KADIKOY, zoom: 15, stock: 3 }), steps: ['Kadıköy'] },
  ],
  product: [
    product('/cicekli-v-yaka-elbise-cam-yesili/', 'Sepete Ekle', (page) =>
      page.getByRole('dialog').getByRole('radio', { name: 'M', exact: true }).tap(),
    ),
    product('/ince-orgu-triko-elbise-yulaf/', 'Ürün Detayları', 'Taksit Seçenekleri', / 1\/\d$/),
    product('/cizgili-kirlent/', 'İade ve Değişim', 'Hangi Mağazada Var?'),
  ],
  buying: [
    { route: 'Basket', steps: [/^(Toplam|Total) /, closeDialog, 'Sil', closeDialog, 'Sepeti temizle'] },
    titled('Checkout', texts.checkout.PAGE_TITLE),
    { route: 'CheckoutSuccess', params: { url: `/orders/completed/${keyOf({ pk: 501 })}/?format=json` } },
    { route: 'Basket', steps: ['HIZLI ÖDE'] },
  ],
  orders: [
    titled('Orders', texts.orders.PAGE_TITLE),
    { route: 'OrderDetail', params: order(501), steps: ['Siparişimi İptal Et', tapFirst('checkbox'), /Seçiniz|Select/] },
    { route: 'OrderDetail', params: order(500), steps: ['Siparişimi İade Et'] },
    titled('Refunds', texts.refunds.PAGE_TITLE),
    titled('OldOrders', texts.orders.PAGE_TITLE),
    { route: 'OldOrderDetail', params: order(86) },
  ],
  account: [
    inTab('AccountTab', 'Çıkış Yap'),
    titled('UserInfo', { tr: 'Kullanıcı Bilgilerim', en: 'User Info' }),
    titled('Profile', texts.profile.MY_INFO, /^(Doğum Tarihiniz|.*Birth)/, closeDialog, 'Üyeliği İptal Et', 'Hayır'),
    titled('Password', texts.password.PAGE_TITLE),
    titled('Email', texts.email.PAGE_TITLE),
    titled('Notifications', texts.notifications.PAGE_TITLE, tapFirst('switch'), 'KAYDET'),
    titled('AccountSettings', texts.account.PAGE_TITLE),
    { route: 'Languages', params: { title: texts.languages.PAGE_TITLE, language: { label: 'TR' } } },
  ],
  addresses: [
    titled('Address', { tr: 'Adreslerim', en: 'Address' }, 'Sil', closeDialog, 'Düzenle', /^(İl|City)[*,]/),
    titled('Coupons', texts.coupons.PAGE_TITLE, /^100\.00 TL/),
    titled('Contact', texts.contact.PAGE_TITLE),
  ],
  menus: [
    inTab('MenuTab'),
    { route: 'DozovaRareMenu' },
    titled('StoresMenu', { tr: 'MAĞAZALARIMIZ', en: 'OUR STORES' }),
    titled('SupportMenu', { tr: 'DESTEK', en: 'SUPPORT' }),
    titled('Stores', { tr: 'Mağazalar', en: 'Stores' }, 'Ülke Seçiniz'),
    { route: 'Agreements', steps: ['Üyelik Sözleşmesi'] },
    titled('Faq', { tr: 'Sıkça Sorulan Sorular', en: 'Frequently Asked Questions' }, 'Teslimat', /\?$/),
    { route: 'Help', params: named('Yardım'), steps: ['Teslimat'] },
  ],
  pages: [
    {
      route: 'CustomPage',
      params: named('Kampanyalar', { customPageParams: [{ key: 'campaigns' }] }),
      steps: ['Devamını Oku'],
    },
    { route: 'SpecialPages', params: named('Özel Sayfalar') },
    { route: 'LandingPageDetail', params: named('Atölye', { widgetSlug: 'landing-atolye' }) },
    { route: 'Loyalty', params: named('BELISA NILO CARVELLE') },
    { route: 'Corporate', params: named('Kurumsal') },
    { route: 'WebViewPages', params: (shop: Shop) => named('Hakkımızda', { webViewUrl: `${shop.url}hakkimizda/` }) },
    { route: 'WebViewVideo', params: (shop: Shop) => ({ url: `${shop.url}widgets/video-yaz-kombin/` }) },
  ],
  /** These are a guest's. */
  signingIn: [
    titled('SignIn', texts.signIn.PAGE_TITLE, 'GİRİŞ YAP'),
    titled('SignUp', texts.signUp.PAGE_TITLE, tapFirst('link')),
    titled('ForgotPassword', texts.forgotPassword.PAGE_TITLE),
    titled('GuestLogin', texts.signIn.PAGE_TITLE),
    titled('GuestLoginForm', texts.checkoutGuestLogin.PAGE_TITLE),
    { route: 'Basket' },
  ],
};
