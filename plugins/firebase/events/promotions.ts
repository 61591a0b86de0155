import type { Events } from '@/plugins/analytics/events';
import { takeNewPromotions } from '@/plugins/analytics/promotions';
import { pageOf } from '@/plugins/analytics/state';
import { logEvent, screenPair } from '@/plugins/firebase/logEvent';
import { Promotion } from '@/plugins/firebase/payloads';
import { getUserData, userPair } from '@/plugins/firebase/user';

/** The home page's promotions and stories. */
export const promotionEvents = {
  promotionView(after, _before, data) {
    const promotions = takeNewPromotions(data) ?? [{ ...data, itemListId: undefined, itemListName: undefined }];
    const common = { user_id: getUserData(after).userId, ...screenPair(after) };
    return Promise.all(promotions.map((promotion) => logEvent('VIEW_PROMOTION', { ...common, ...Promotion(promotion) })));
  },
  promotionViewItem(after, _before, data) {
    if (!data) return;
    const { promotionId, promotionName, promotionPosition, creativeName } = data;
    return logEvent('VIEW_PROMOTION', {
      user_id: getUserData(after).userId,
      screen_type: pageOf(after),
      ...Promotion({ promotionId, promotionName, promotionPosition, creativeName }),
    });
  },
  promotionImpression: (after, _before, data) =>
    data && logEvent('SELECT_PROMOTION', { ...screenPair(after), items: data.items ?? [], ...Promotion(data) }),
  selectStoryImpression: (after, _before, { index, title }) =>
    logEvent('SELECT_STORY', {
      ...userPair(after),
      story_id: index,
      story_name: title,
      story_index: index,
      ...screenPair(after),
    }),
} satisfies Events;
