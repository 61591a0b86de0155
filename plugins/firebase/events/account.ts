import type { State } from '@/framework/core/store/types';
import type { EventData, Events } from '@/plugins/analytics/events';
import { objectSelector } from '@/plugins/analytics/values';
import { firebaseConfig, firebaseMaps, logEvent, screenPair } from '@/plugins/firebase/logEvent';
import { getUserData, setConsentValues, setUserProperties, userPair } from '@/plugins/firebase/user';

const changedChannels = ({ profile }: State, choices: EventData['comminucationChoices']) =>
  (['call', 'sms', 'email'] as const).filter(
    (channel) => choices[`${channel}_allowed`] !== objectSelector(profile.profile, `${channel}Allowed`),
  );

/** Navigation and the shopper's account. */
export const accountEvents = {
  navigationChange(_after, _before, { currentPage: page }) {
    const disabledPages: string[] = firebaseMaps().navigationChange.disabledPageList;
    if (!page || disabledPages.includes(page)) return;
    return logEvent('SCREEN_VIEW', { screen_name: page, screen_type: page, page_type: page });
  },
  appOnForeground: () => firebaseConfig().enableGoogleConsent && setConsentValues(),
  selectBarImpression: (after, _before, { route, routeIndex }) =>
    logEvent('SELECT_BAR', { ...userPair(after), bar_name: route?.name, bar_id: routeIndex, ...screenPair(after) }),
  findStore: (after, _before, { city, size }) => logEvent('FIND_STORE', { ...userPair(after), city, size, ...screenPair(after) }),
  qrPageLoad: (after) => logEvent('QR_PAGELOAD', userPair(after)),

  currentUser: (after) => setUserProperties(after),
  async userLogin(after) {
    const { userId, hashedEmail, dateJoined, lastLogin } = getUserData(after);
    await logEvent('LOGIN', { user_id: userId, hashed_email: hashedEmail, signup_date: dateJoined, last_session: lastLogin });
    await setUserProperties(after);
  },
  async userRegister(after) {
    await logEvent('SIGN_UP');
    await setUserProperties(after);
  },
  userLogout(_after, before) {
    const { userId, hashedEmail } = getUserData(before);
    return logEvent('LOGOUT', { user_id: userId, email: hashedEmail });
  },
  anonymizeUser(_after, before) {
    const { userId, gender } = getUserData(before);
    return logEvent('DELETE_ACCOUNT', { user_id: userId, gender: gender ?? undefined });
  },
  comminucationChoices: (after, before, choices) =>
    logEvent('SELECT_COMMUNICATION', {
      user_id: getUserData(after).userId,
      choice_type: choices,
      ...screenPair(after),
      communication_type: changedChannels(before, choices).join(','),
    }),
  changePersonalInfo: (after) => logEvent('PERSONAL_INFO', { ...userPair(after), ...screenPair(after) }),
  chooseProfileOption: (after, _before, { option }) =>
    logEvent('CHOOSE_PROFILE_OPTION', { ...userPair(after), selected_option: option, ...screenPair(after) }),
} satisfies Events;
