import { accountRoutes } from './account/accountRoutes';
import { contactRoutes } from './account/contactRoutes';
import { serviceRoutes } from './account/serviceRoutes';
import { signInRoutes } from './account/signInRoutes';
import { addressRoutes } from './addresses/addressRoutes';
import { basketRoutes } from './basket/basketRoutes';
import { couponRoutes } from './basket/couponRoutes';
import { catalogueRoutes } from './catalogue/routes';
import { checkoutRoutes } from './checkout/checkoutRoutes';
import { contentRoutes } from './content/routes';
import { collectionRoutes } from './favourites/collectionRoutes';
import { favouriteRoutes } from './favourites/favouriteRoutes';
import type { Routes } from './http/router';
import { mediaRoutes } from './media/routes';
import { orderRoutes } from './orders/orderRoutes';
import { bankRoutes } from './outside/bank';
import { orderDocumentRoutes } from './outside/orderDocuments';
import { zuventaPaymentRoutes } from './outside/zuventaPayment';
import { zuventaSignInRoutes } from './outside/zuventaSignIn';
import { phonePage } from './pages/phone';
import { placeRoutes } from './places/routes';
import { sessionRoutes } from './session/routes';

/** Everything that the shop answers, one table for each domain. */
export const routes: Routes[] = [
  { 'GET /phone': () => phonePage },
  sessionRoutes,
  mediaRoutes,
  catalogueRoutes,
  placeRoutes,
  contentRoutes,
  signInRoutes,
  serviceRoutes,
  accountRoutes,
  contactRoutes,
  addressRoutes,
  favouriteRoutes,
  collectionRoutes,
  basketRoutes,
  couponRoutes,
  checkoutRoutes,
  orderRoutes,
  bankRoutes,
  zuventaSignInRoutes,
  zuventaPaymentRoutes,
  orderDocumentRoutes,
];
