import { texts } from '@/framework/core/locale/language';
import { goHome } from '@/framework/core/navigation/service';
import { Text } from '@/framework/ui/components';
import { Button, Content, Icon, View } from '@/framework/ui/kit';

const HomeButton = () => <Button text={texts().orderCancel.SUCCESS_BUTTON} onPress={goHome} />;

export const CancelSuccessBox = () => (
  <View className="orders.views.cancelSuccessBox.boxContainer">
    <Icon name="circle-check" className="orders.views.cancelSuccessBox.icon" />
    <Text role="alert" className="orders.views.cancelSuccessBox.successMessage">
      {texts().orderCancel.CANCEL_SUCCESS}
    </Text>
    <HomeButton />
  </View>
);

export const RefundSuccessBox = () => {
  const { REFUND_DESCRIPTION, REFUND_TITLE, REFUND_CONTENT } = texts().orderCancel;
  return (
    <>
      <Content className="orders.cancelRefund.gridElements.content">
        <View className="orders.views.refundSuccessBox.refundDescriptionContainer">
          <Text role="alert">{REFUND_DESCRIPTION}</Text>
        </View>
        <View className="orders.views.refundSuccessBox.refundDetailContainer">
          <Text role="heading" className="orders.views.refundSuccessBox.refundTitle">
            {REFUND_TITLE}
          </Text>
          <Text className="orders.views.refundSuccessBox.refundContent">{REFUND_CONTENT}</Text>
        </View>
      </Content>
      <View className="orders.cancelRefund.gridElements.confirmButtonContainer">
        <HomeButton />
      </View>
    </>
  );
};
