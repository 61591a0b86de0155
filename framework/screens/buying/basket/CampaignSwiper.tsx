import { memo, useState } from 'react';
import type { Basket } from '@/framework/containers/basket/records';
import { Text } from '@/framework/ui/components';
import { Pager, TouchableOpacity, View } from '@/framework/ui/kit';

/** Upwards only: the dots touch each other and the strip's foot. */
const DOT_SLOP = { top: 12, bottom: 3 };

/** What is missing for a campaign, one message a page. */
export const CampaignSwiper = memo(function CampaignSwiper({ items }: { items: Basket['upsell'] }) {
  const [index, setIndex] = useState(0);
  if (index > 0 && index >= items.length) setIndex(0);
  const pages = items.map(({ message }, page) => ({ message, page, isShown: page === index }));

  return (
    <View className="basket.campaigns.campaignContainer">
      {/* A pager that loses the page on show slips to its last one and reports that as a swipe: a new one does not. */}
      <Pager key={pages.length} index={index} onIndexChange={setIndex} bounces={false} tabIndex={0}>
        {pages.map(({ message, page }) => (
          <View key={page} className="basket.campaigns.upsellContainer">
            <Text className="basket.campaigns.basketCampaignText" numberOfLines={2}>
              {message}
            </Text>
          </View>
        ))}
      </Pager>
      {pages.length > 1 && (
        <View className="basket.campaigns.campaignDotsContainer">
          {pages.map(({ page, isShown }) => (
            <TouchableOpacity
              key={page}
              aria-label={`${page + 1} / ${pages.length}`}
              className="basket.campaigns.campaignDotWrapper"
              hitSlop={DOT_SLOP}
              disabled={isShown}
              onPress={() => setIndex(page)}
            >
              <View className={isShown ? 'basket.campaigns.campaignActDot' : 'basket.campaigns.campaignDefaultDot'} />
            </TouchableOpacity>
          ))}
        </View>
      )}
    </View>
  );
});
