import { onShopOnly } from '@/framework/core/http/shopUrl';
import { APP_FLAG_SCRIPT } from '@/framework/screens/shared/appFlagScript';

export const APP_FLAG = { isMobileApp: true };

/** The site's own frame and its links would lead the shopper out of the checkout. */
const DRESS_FOR_APP = `
  $('.checkout__header, .checkout__footer, .hide-on-app').hide();
  document.querySelector('header').style.display = 'none';
  $(document).on('click', '.checkout__summary__item a', function (event) { event.preventDefault(); });
  $('.thank-you-page a').on('click', function (event) { event.preventDefault(); });`;

export const beforeContentScript = () => onShopOnly(APP_FLAG_SCRIPT);

/** Session and token are in no script: they reach the page through the cookies that it shares with the app. */
export const afterLoadScript = () => onShopOnly(`document.cookie = 'ajs_group_id=null;';${APP_FLAG_SCRIPT}${DRESS_FOR_APP}`);
