import { APP_FLAG_SCRIPT } from '@/framework/screens/shared/appFlagScript';

/** Makes a page of the site look like a part of the app. iOS wants a last value. */
export const PAGE_SCRIPT = `${APP_FLAG_SCRIPT}
  if (typeof $ === 'function') {
    $('.header, .footer, .hide-on-app').hide();
    $('.js-run-desktop-view').css('color', '#fff');
  }
  true;`;
