import { address } from './address';
import { basket } from './basket';
import { checkout } from './checkout';
import { collections } from './collections';
import { combineDetail } from './combineDetail';
import { contact } from './contact';
import { coupons } from './coupons';
import { currencyConfig } from './currencyConfig';
import { deepLink } from './deepLink';
import { deepLinkConfig } from './deepLinkConfig';
import { favourite } from './favourite';
import { favouriteAdd } from './favouriteAdd';
import { general } from './general';
import { mapMarkers } from './mapMarkers';
import { menu } from './menu';
import { oldOrder } from './oldOrder';
import { order } from './order';
import { prettyUrls } from './prettyUrls';
import { productDetail } from './productDetail';
import { productList } from './productList';
import { profile } from './profile';
import { search } from './search';
import { trackingParameters } from './trackingParameters';
import { urls } from './urls';
import { user } from './user';
import { widgets } from './widgets';

/** What binds the app to this shop: where each field lies in its responses (dotted paths; "" for a field that it doesn't send), its addresses, links and currencies. */
export const integrationMaps = {
  address,
  basket,
  checkout,
  combineDetail,
  contact,
  coupons,
  favourite,
  favouriteAdd,
  general,
  mapMarkers,
  menu,
  oldOrder,
  order,
  prettyUrls,
  productDetail,
  productList,
  profile,
  search,
  user,
  widgets,
  collections,
  urls,
  deepLink,
  deepLinkConfig,
  trackingParameters,
  currencyConfig,
};
