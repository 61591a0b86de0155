import type { State } from '@/framework/core/store/types';
import { userOf, userStatus } from '@/plugins/analytics/state';
import { objectSelector, stringifySafely } from '@/plugins/analytics/values';
import { adjustMaps } from './trackEvent';

export const _getUserInfo = (state: State) => ({ userId: objectSelector(userOf(state), adjustMaps().userId) || '' });

export const userPair = (state: State) => {
  const { userId } = _getUserInfo(state);
  return { user_id: userId, user_status: userStatus(userId) };
};

/** Personal data in the clear, so empty unless the settings ask for them. */
export const _getUserProperties = (state: State): Record<string, string> => {
  if (!adjustMaps().sendUserParameters) return {};
  const user = userOf(state);
  const { userId } = _getUserInfo(state);
  return {
    user_id: String(userId),
    user_status: userStatus(userId),
    user_email: stringifySafely(user?.email),
    hashed_user_email: stringifySafely(user?.hashedEmail),
    user_phone: stringifySafely(user?.phone),
    user_name: stringifySafely(user?.firstName),
    user_surname: stringifySafely(user?.lastName),
    user_gender: stringifySafely(user?.gender),
    user_birthdate: stringifySafely(user?.birthDate),
    user_signup_date: stringifySafely(user?.dateJoined),
  };
};
