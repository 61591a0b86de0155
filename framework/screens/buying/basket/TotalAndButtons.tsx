import type { Amount } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import type { FastCheckout } from '@/framework/screens/shared/zuventa/useFastCheckout';
import { ZuventaPaymentButton } from '@/framework/screens/shared/zuventa/ZuventaPaymentButton';
import { Price, Text } from '@/framework/ui/components';
import { Button, Icon, TouchableOpacity, View } from '@/framework/ui/kit';

interface Props {
  total: Amount;
  /** This is the sheet's copy: the total closes what the bar's total opens. */
  inSheet?: boolean;
  onTotalPress: () => void;
  onPlaceOrder: () => void;
  fastCheckout: FastCheckout;
  /** Called first when either button is pressed. */
  onPressCallBack?: () => void;
}

export const TotalAndButtons = ({ total, inSheet = false, onTotalPress, onPlaceOrder, fastCheckout, onPressCallBack }: Props) => (
  <>
    <TouchableOpacity
      aria-expanded={inSheet}
      activeOpacity={1}
      className="basket.gridElements.amountsWrapper"
      onPress={onTotalPress}
    >
      <View className="basket.gridElements.amountsTitleWrapper">
        <Text className="basket.gridElements.amountsTitle">{texts().basket.TOTAL}</Text>
        <Icon name={inSheet ? 'arrow-down' : 'arrow-up'} className="basket.gridElements.upArrow" />
      </View>
      <Price price={total} format={2} className="basket.gridElements.totalPrice" />
    </TouchableOpacity>
    <View className="basket.gridElements.checkoutButtonMainWrapper">
      <Button
        text={texts().basket.PLACE_ORDER}
        className="basket.gridElements.checkoutButtonWrapper"
        textClassName="basket.gridElements.checkoutButtonText"
        // The fast checkout's bar lies directly below.
        hitSlop={{ top: 4 }}
        onPress={() => {
          onPressCallBack?.();
          onPlaceOrder();
        }}
      />
      {fastCheckout.isOffered && (
        <ZuventaPaymentButton
          buttonText={texts().zuventa.ZUVENTA_PAYMENT_BUTTON}
          buttonTextClassName={['zuventa.paymentButton.buttonText', inSheet && 'zuventa.paymentButton.buttonTextInSheet']}
          disabled={fastCheckout.isBusy}
          onPressCallBack={onPressCallBack}
          onPress={fastCheckout.payBasket}
        />
      )}
    </View>
  </>
);
