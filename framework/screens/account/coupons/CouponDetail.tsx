import type { Coupon, DiscountCoupon } from '@/framework/containers/coupons/records';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Dialog, Icon, IconButton, ScrollView, View } from '@/framework/ui/kit';

const sheet = 'coupons.couponCard';

const UsedIn = ({ orderNumber }: DiscountCoupon) =>
  orderNumber ? (
    <Text className={`${sheet}.validText`}>
      {texts().orders.NUMBER} {orderNumber}
    </Text>
  ) : null;

const Terms = ({ expireDate, voucherCode }: Coupon) => (
  <>
    {!!expireDate && (
      <Text className={`${sheet}.validText`} textParams={{ valid: expireDate }}>
        {texts().coupons.VALID}
      </Text>
    )}
    <View className={['custom.spacing.pv20', 'custom.layout.fdRow']}>
      <Icon name="info" className={`${sheet}.modalCloseButtonIcon`} />
      <Text className={`${sheet}.couponInBasketText`}>{texts().coupons.COUPON_IN_BASKET}</Text>
    </View>
    {!!voucherCode && (
      <View className={`${sheet}.voucherCodeWrapper`}>
        <Text selectable className={`${sheet}.voucherCode`}>
          {voucherCode}
        </Text>
        <Icon name="product-tag" className={`${sheet}.modalCloseButtonIcon`} />
      </View>
    )}
  </>
);

interface Props {
  coupon: Coupon | DiscountCoupon;
  visible: boolean;
  onClose: () => void;
}

export const CouponDetail = ({ coupon, visible, onClose }: Props) => {
  const { DETAILS, TERMS_OF_USE } = texts().coupons;
  return (
    <Dialog
      visible={visible}
      animationType="fade"
      label={DETAILS}
      veilClassName={`${sheet}.modalContainer`}
      className={`${sheet}.modalContent`}
      onClose={onClose}
    >
      <IconButton
        icon="close"
        label={texts().currency.CLOSE}
        className={`${sheet}.modalCloseButton`}
        iconClassName={`${sheet}.modalCloseButtonIcon`}
        onPress={onClose}
      />
      <ScrollView className={`${sheet}.modalContentScrollView`}>
        <Text role="heading" className={`${sheet}.modalDetailsText`}>
          {DETAILS}
        </Text>
        <Text className={`${sheet}.modalLabelText`}>{coupon.label}</Text>
        <View className="custom.spacing.pv10">
          <Text className={`${sheet}.termsOfUseText`}>{TERMS_OF_USE}</Text>
          {'orderNumber' in coupon ? <UsedIn {...coupon} /> : <Terms {...coupon} />}
        </View>
      </ScrollView>
    </Dialog>
  );
};
