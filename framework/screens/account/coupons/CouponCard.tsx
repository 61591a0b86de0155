import { useState } from 'react';
import type { Coupon, DiscountCoupon } from '@/framework/containers/coupons/records';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { Icon, ScrollView, TouchableOpacity, View } from '@/framework/ui/kit';
import { CouponDetail } from './CouponDetail';

const SHEET = 'coupons.couponCard';

const CouponCell = ({ coupon }: { coupon: Coupon | DiscountCoupon }) => {
  const [isOpen, setOpen] = useState(false);
  const { amount, currency, label } = coupon;
  return (
    <>
      <TouchableOpacity className={`${SHEET}.cellContent`} onPress={() => setOpen(true)}>
        <View className={[`${SHEET}.cellContainer`, `${SHEET}.noCouponWrapper`]}>
          <Icon name="coupon" size={25} className="custom.spacing.pr10" />
          {!!amount && <Text className={`${SHEET}.amountText`}>{`${amount} ${currency.label ?? ''}`}</Text>}
          <Text className={['custom.spacing.ph10', 'custom.layout.flexOne']}>{label}</Text>
        </View>
        <View className={['custom.layout.fdRow', 'custom.layout.alignCenter']}>
          <Text className={`${SHEET}.detailsText`}>{texts().coupons.DETAILS}</Text>
          <Icon name="chevron-right" size={15} color="#335e82" />
        </View>
      </TouchableOpacity>
      <CouponDetail coupon={coupon} visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
};

interface Props {
  title: Translation;
  coupons: (Coupon | DiscountCoupon)[];
  /** Without it an empty group isn't shown. */
  emptyMessage?: Translation;
}

/** One group of coupons. */
export const CouponCard = ({ title, coupons, emptyMessage }: Props) => {
  if (coupons.length === 0 && !emptyMessage) return null;
  return (
    <View className={`${SHEET}.container`}>
      <View className={`${SHEET}.titleContainer`}>
        <Text role="heading">{title}</Text>
      </View>
      <View className={`${SHEET}.infoContainer`}>
        {coupons.length > 0 ? (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} bounces={false} className={`${SHEET}.tableContainer`}>
            {coupons.map((coupon, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a coupon has no id, and a used one no code
              <CouponCell key={index} coupon={coupon} />
            ))}
          </ScrollView>
        ) : (
          <View className={['custom.alignSelf.alignCenter', 'custom.spacing.pv20']}>
            <Icon name="nocoupon" size={40} />
            <Text className={`${SHEET}.emptyCouponContent`}>{emptyMessage}</Text>
            <Text className={`${SHEET}.emptyCouponContent`}>{texts().coupons.EMPTY_COUPON_AVANTAGE}</Text>
          </View>
        )}
      </View>
    </View>
  );
};
