import { onShopOnly } from '@/framework/core/http/shopAddress';

export const APP_FLAG = { isMobileApp: true };

const RAISE_FLAG = `
  window.isMobileApp = true;
  if (window.localStorage) localStorage.setItem('isMobileApp', 'true');`;

/** The site's own frame and its links would lead the shopper out of the checkout. */
const DRESS_FOR_APP = `
  $('.checkout__header, .checkout__footer, .hide-on-app').hide();
  document.querySelector('header').style.display = 'none';
  $(document).on('click', '.checkout__summary__item a', function (event) { event.preventDefault(); });
  $('.thank-you-page a').on('click', function (event) { event.preventDefault(); });`;

export const beforeContentScript = () => onShopOnly(RAISE_FLAG);

/** Session and token are in no script: they reach the page through the cookies that it shares with the app. */
export const afterLoadScript = () => onShopOnly(`document.cookie = 'ajs_group_id=null;';${RAISE_FLAG}${DRESS_FOR_APP}`);
