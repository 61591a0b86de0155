import { useNavigation } from '@react-navigation/core';
import { Fragment } from 'react';
import type { Order } from '@/framework/containers/orders/records';
import { orderStatusOf } from '@/framework/containers/orders/status';
import { formatDate } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { upperCase } from '@/framework/core/locale/letterCase';
import { StatusMark } from '@/framework/screens/orders/shared/StatusMark';
import { trackingUrlOf } from '@/framework/screens/orders/shared/trackingUrlOf';
import { Text } from '@/framework/ui/components';
import { Button, type ButtonProps, Icon, View } from '@/framework/ui/kit';

const SHEET = 'orders.views.orderStatusTrack';
const STEPS = ['ORDER_APPROVED', 'ORDER_PREPARING', 'ORDER_SHIPPED', 'ORDER_DELIVERED'] as const;
const SHIPPED = STEPS.indexOf('ORDER_SHIPPED');
const TO_FULL_HEIGHT = { top: 11, bottom: 11 };

const HeaderButton = (props: ButtonProps) => (
  <Button
    className={`${SHEET}.orderCancelBtnWrapper`}
    textClassName={`${SHEET}.orderCancelBtnText`}
    iconClassName={`${SHEET}.orderCancelBtnIcon`}
    activeOpacity={0.8}
    hitSlop={TO_FULL_HEIGHT}
    {...props}
  />
);

const StepMarks = ({ step }: { step: number }) => (
  <View className={`${SHEET}.stepIconsMainWrapper`}>
    {STEPS.map((name, index) => {
      const state = index <= step ? 'Active' : 'Passive';
      return (
        <Fragment key={name}>
          {index > 0 && <View className={`${SHEET}.divider${state}`} />}
          <View className={[`${SHEET}.stepIconWrapper`, `${SHEET}.stepIcon${state}Wrapper`]}>
            {index <= step && <Icon name="check" className={`${SHEET}.stepIcon`} />}
          </View>
        </Fragment>
      );
    })}
  </View>
);

/** The shop keeps two dates only: when the order was placed, and when it reached its current step. */
const StepTexts = ({ order, step }: { order: Order; step: number }) => {
  const dates = { [step]: order.attributes.modifiedDate, 0: order.createdDate };
  return (
    <View role="list" className={`${SHEET}.stepsMainWrapper`}>
      {STEPS.map((name, index) => (
        <View key={name} role="listitem" className={`${SHEET}.stepTextWrapper`}>
          <Text className={index <= step ? `${SHEET}.stepTextActive` : `${SHEET}.stepTextPassive`}>
            {texts().orderDetail[name]}
          </Text>
          {!!dates[index] && <Text className={`${SHEET}.stepDateText`}>{formatDate(dates[index], '.')}</Text>}
        </View>
      ))}
    </View>
  );
};

export const OrderStatusTrack = ({ order, goToOrderCancel }: { order: Order; goToOrderCancel: () => void }) => {
  const navigation = useNavigation();
  const { ORDER_CANCEL, ORDER_REFUND, TRACK_ORDER } = texts().orderDetail;
  const { status, isCancellable, isRefundable } = order;
  const { step } = orderStatusOf(status.value);
  const webViewUrl = trackingUrlOf(order);
  return (
    <>
      <View className={`${SHEET}.statusHeaderWrapper`}>
        <View className={`${SHEET}.statusWrapper`}>
          <StatusMark code={status.value} className={`${SHEET}.statusBox`} />
          <Text className={`${SHEET}.statusText`}>{upperCase(String(status.label ?? ''))}</Text>
        </View>
        {isCancellable && <HeaderButton text={ORDER_CANCEL} iconName="iptaledildi" onPress={goToOrderCancel} />}
        {isRefundable && step !== SHIPPED && <HeaderButton text={ORDER_REFUND} iconName="iade-et" onPress={goToOrderCancel} />}
        {webViewUrl && (
          <HeaderButton
            text={TRACK_ORDER}
            iconName="Delivery-Truck"
            textClassName={`${SHEET}.orderTrackBtnText`}
            iconClassName={`${SHEET}.orderBtnIcon`}
            onPress={() => navigation.navigate('WebViewPages', { title: TRACK_ORDER, webViewUrl })}
          />
        )}
      </View>
      <StepMarks step={step} />
      <StepTexts order={order} step={step} />
    </>
  );
};
