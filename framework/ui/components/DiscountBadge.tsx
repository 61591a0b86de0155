import { type Amount, basePriceFormatter } from '@/framework/core/formatting';
import { Icon, View } from '@/framework/ui/kit';
import { Price } from './Price';
import { Text } from './Text';

interface Props {
  product: {
    offers?: readonly { label?: string; listing_kwargs?: { discounted_total_price?: Amount } }[] | null;
    currency?: string;
  };
  /** Given where the badge stands in a product list. */
  routeName?: string;
}

const IN_LIST = {
  icon: 'productList.views.discountFlag.icon2',
  label: 'productList.views.discountFlag.basketOfferText2',
  price: 'productList.views.discountFlag.discountedPriceText2',
} as const;
const ON_PAGE = {
  icon: 'productDetail.discountFlag.icon',
  label: 'productDetail.discountFlag.basketOfferText',
  price: 'productDetail.discountFlag.discountedPriceText',
} as const;

/** What the product will cost in the basket, when one of its offers says so. */
export const DiscountBadge = ({ product: { offers, currency }, routeName }: Props) => {
  const price = offers?.map((offer) => offer.listing_kwargs?.discounted_total_price).find(Boolean);
  if (!price) return null;

  const classes = routeName ? IN_LIST : ON_PAGE;
  return (
    <View className="productDetail.discountFlag.container">
      <Icon name="basket" className={classes.icon} />
      <Text className={classes.label}>{offers?.[0]?.label}</Text>
      <Price className={classes.price} price={basePriceFormatter(price)} currency={currency} />
    </View>
  );
};
