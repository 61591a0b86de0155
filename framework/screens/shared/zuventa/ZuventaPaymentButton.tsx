import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { useFields } from '@/framework/core/store/hooks';
import { useBriefWait } from '@/framework/screens/shared/useBriefWait';
import { Button, IconButton, messagesOf, Validation, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { PaymentInfo } from './PaymentInfo';

interface Props {
  buttonText: Translation;
  disabled?: boolean;
  onPress: () => void;
  /** Called first on every press. */
  onPressCallBack?: () => void;
  wrapperClassName?: ClassName;
  buttonClassName?: ClassName;
  buttonTextClassName?: ClassName;
  disabledClassName?: ClassName;
  whiteBoxStyle?: ClassName;
  redDotStyle?: ClassName;
  validationClassName?: ClassName;
}

/** The icon's press area ends with the bar: another button lies directly above. */
const INFO_SLOP = { top: 5, right: 10, bottom: 24, left: 19 };

/** The bar comes late, and takes the place of the button above it: a press that was meant for that one must not buy. */
const SETTLE_MS = 500;

/** The fast checkout's bar, with the provider's refusal under it. `useFastCheckout` runs the purchase. */
export const ZuventaPaymentButton = ({
  buttonText,
  disabled,
  onPress,
  onPressCallBack,
  wrapperClassName = 'zuventa.paymentButton.buttonWrapper',
  buttonClassName = 'zuventa.paymentButton.button',
  buttonTextClassName = 'zuventa.paymentButton.buttonText',
  disabledClassName = 'zuventa.paymentButton.disabled',
  whiteBoxStyle = 'zuventa.paymentButton.whiteBox',
  redDotStyle = 'zuventa.paymentButton.redDot',
  validationClassName = 'zuventa.paymentButton.validationText',
}: Props) => {
  const { refusal } = useFields(({ checkout }) => ({ refusal: checkout.providers.error.non_field_errors }));
  const [showsInfo, setShowsInfo] = useState(false);
  const [barHeight, setBarHeight] = useState(0);
  const isSettling = useBriefWait(true, SETTLE_MS);

  const press = () => {
    onPressCallBack?.();
    onPress();
  };

  return (
    <>
      <View className={wrapperClassName} onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
        <View className={whiteBoxStyle}>
          <View className={redDotStyle} />
        </View>
        <Button
          text={buttonText}
          className={buttonClassName}
          textClassName={buttonTextClassName}
          disabledClassName={disabledClassName}
          disabled={disabled || isSettling}
          onPress={press}
        />
        <IconButton
          icon="question"
          label={texts().spokenOnly.ABOUT_FAST_CHECKOUT}
          className="zuventa.paymentButton.infoIconButton"
          iconClassName="zuventa.paymentButton.infoIcon"
          hitSlop={INFO_SLOP}
          onPress={() => setShowsInfo(true)}
        />
      </View>
      {showsInfo && <PaymentInfo barHeight={barHeight} onClose={() => setShowsInfo(false)} />}
      <Validation validation={[messagesOf([refusal]).join('')]} className={validationClassName} />
    </>
  );
};
