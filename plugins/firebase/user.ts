import { md5 } from 'js-md5';
import type { User } from '@/framework/containers/auth/records';
import { Tracking } from '@/framework/core/analytics/tracking';
import type { State } from '@/framework/core/store/types';
import { userOf, userStatus } from '@/plugins/analytics/state';
import { objectSelector } from '@/plugins/analytics/values';
import { firebaseMaps } from './logEvent';
import { firebaseSdk } from './sdk';

/** A guest is an empty record. */
export const getUserData = (state: State): Partial<User> & { userId?: unknown } => {
  const user = userOf(state);
  return user ? { ...user, userId: objectSelector(user, firebaseMaps().userId, '') } : {};
};

export const userPair = (state: State) => {
  const { userId } = getUserData(state);
  return { user_id: userId, user_status: userStatus(userId) };
};

const hash = (value: unknown) => md5(String(value ?? ''));

export const setUserProperties = async (state: State) => {
  const user = getUserData(state);
  if (!user.userId) return;
  await firebaseSdk.setUserId(String(user.userId));
  await firebaseSdk.setUserProperties({
    user_id: hash(user.userId),
    user_status: hash(userStatus(user.userId)),
    user_email: hash(user.email),
    hashed_user_email: String(user.hashedEmail ?? ''),
    user_phone: hash(user.phone),
    user_name: hash(user.firstName),
    user_surname: hash(user.lastName),
    user_gender: hash(user.gender),
    user_birthdate: hash(user.birthDate),
    user_signup_date: hash(user.dateJoined),
    userId: hash(user.userId),
  });
  if (user.attributes?.sapId) await firebaseSdk.setUserProperties({ sap_customer_id: hash(user.attributes.sapId) });
};

export const setConsentValues = async () => {
  const isAllowed = await Tracking.getStatus();
  await firebaseSdk.setConsent({
    ad_personalization: isAllowed,
    analytics_storage: isAllowed,
    ad_storage: isAllowed,
    ad_user_data: isAllowed,
  });
};
