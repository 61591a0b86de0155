import { _trackEvent, adjustConfig } from '@/plugins/adjust/trackEvent';
import { _getUserInfo, _getUserProperties, userPair } from '@/plugins/adjust/user';
import type { Events } from '@/plugins/analytics/events';
import { pageOf, pageUrl } from '@/plugins/analytics/state';

/** These have impressions of their own. */
const UNREPORTED_PAGES = ['ProductDetail', 'ProductList'];

/** Navigation and the shopper's account. */
export const accountEvents = {
  navigationChange(after, before) {
    const page = pageOf(after);
    if (!page || page === pageOf(before) || UNREPORTED_PAGES.includes(page)) return;
    const eventOfPage: Record<string, string | undefined> = adjustConfig().analytics.viewedPages;
    if (eventOfPage[page]) _trackEvent(eventOfPage[page], _getUserProperties(after));
    else _trackEvent('navigationChange', { page, url: pageUrl(page), ..._getUserInfo(after) });
  },
  selectBarImpression: (after, _before, { route, routeIndex }) =>
    _trackEvent('selectBarImpression', {
      bar_name: route?.name,
      ..._getUserProperties(after),
      bar_id: routeIndex,
      page_type: route?.name,
    }),
  findStore: (after, _before, { city, size }) => _trackEvent('findStore', { ...userPair(after), city, size }),

  userLogin: (after) => _trackEvent('userLogin', { page: 'LoginSuccess', ..._getUserInfo(after) }),
  userRegister: (after) => _trackEvent('userRegister', { page: 'RegisterSuccess', ..._getUserInfo(after) }),
  userLogout: (_after, before) => _trackEvent('logout', _getUserProperties(before)),
  anonymizeUser: (_after, before) => _trackEvent('deleteAccount', _getUserProperties(before)),
  comminucationChoices: (after, _before, choices) =>
    _trackEvent('comminucationChoices', { choice_type: choices, ..._getUserProperties(after) }),
  changePersonalInfo: (after) => _trackEvent('changePersonalInfo', userPair(after)),
  chooseProfileOption: (after, _before, { option }) =>
    _trackEvent('chooseProfileOption', { ...userPair(after), selected_option: option }),
} satisfies Events;
