import { Image } from '@/framework/ui/kit';
import badge from './badge.png';

/** @edition What the shop writes into the attribute of a product that is sent for free. */
export const ShippingBadgeValue = 'Evet';

const PLACEMENTS = {
  productDetail: { position: 'absolute', bottom: 12, right: 15, width: 75, height: 75 },
  productList: { position: 'absolute', bottom: 5, right: 5, width: 40, height: 40 },
} as const;

/** @edition Lies in the corner of a product's picture. */
export const ShippingBadge = ({ style }: { style?: keyof typeof PLACEMENTS }) => (
  <Image source={badge} defaultStyle={style && PLACEMENTS[style]} />
);
