import type { Product } from '@/framework/containers/productDetail/records';
import { roundToNearestTen } from '@/framework/core/formatting';
import { Price, Text } from '@/framework/ui/components';
import { Icon, View } from '@/framework/ui/kit';

const SHEET = 'productDetail.views.offers';

/** The campaigns that lower the price in the basket, each with what it leaves to pay if the shop can tell. */
export const Offers = ({ product: { brand: offers, currency } }: { product: Product }) => (
  <View className={`${SHEET}.container`}>
    {Array.isArray(offers) &&
      offers.map(({ pk, label, listing_kwargs }) => {
        const total = listing_kwargs?.discounted_total_price;
        return (
          <View key={pk} className={`${SHEET}.offerWrapper`}>
            <View className={`${SHEET}.row`}>
              <Icon name="basket" className={`${SHEET}.icon`} />
              <View className={`${SHEET}.column`}>
                <Text className={`${SHEET}.basketOfferText`}>{label}</Text>
                {total ? (
                  <Price
                    className={`${SHEET}.discountedPriceText`}
                    price={roundToNearestTen(total)}
                    format={1}
                    currency={currency}
                  />
                ) : null}
              </View>
            </View>
          </View>
        );
      })}
  </View>
);
