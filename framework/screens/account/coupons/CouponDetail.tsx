import type { Coupon, DiscountCoupon } from '@/framework/containers/coupons/records';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Dialog, Icon, IconButton, ScrollView, View } from '@/framework/ui/kit';

const SHEET = 'coupons.couponCard';

const UsedIn = ({ orderNumber }: DiscountCoupon) =>
  orderNumber ? (
    <Text className={`${SHEET}.validText`}>
      {texts().orders.NUMBER} {orderNumber}
    </Text>
  ) : null;

const Terms = ({ expireDate, voucherCode }: Coupon) => (
  <>
    {!!expireDate && (
      <Text className={`${SHEET}.validText`} textParams={{ valid: expireDate }}>
        {texts().coupons.VALID}
      </Text>
    )}
    <View className={['custom.spacing.pv20', 'custom.layout.fdRow']}>
      <Icon name="info" className={`${SHEET}.modalCloseButtonIcon`} />
      <Text className={`${SHEET}.couponInBasketText`}>{texts().coupons.COUPON_IN_BASKET}</Text>
    </View>
    {!!voucherCode && (
      <View className={`${SHEET}.voucherCodeWrapper`}>
        <Text selectable className={`${SHEET}.voucherCode`}>
          {voucherCode}
        </Text>
        <Icon name="product-tag" className={`${SHEET}.modalCloseButtonIcon`} />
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
      veilClassName={`${SHEET}.modalContainer`}
      className={`${SHEET}.modalContent`}
      onClose={onClose}
    >
      <IconButton
        icon="close"
        label={texts().currency.CLOSE}
        className={`${SHEET}.modalCloseButton`}
        iconClassName={`${SHEET}.modalCloseButtonIcon`}
        onPress={onClose}
      />
      <ScrollView className={`${SHEET}.modalContentScrollView`}>
        <Text role="heading" className={`${SHEET}.modalDetailsText`}>
          {DETAILS}
        </Text>
        <Text className={`${SHEET}.modalLabelText`}>{coupon.label}</Text>
        <View className="custom.spacing.pv10">
          <Text className={`${SHEET}.termsOfUseText`}>{TERMS_OF_USE}</Text>
          {'orderNumber' in coupon ? <UsedIn {...coupon} /> : <Terms {...coupon} />}
        </View>
      </ScrollView>
    </Dialog>
  );
};
