import { texts } from '@/framework/core/locale/language';
import { TryAgain } from '@/framework/screens/buying/shared/TryAgain';
import { Text } from '@/framework/ui/components';
import { Button, Container, Content, IconButton, Spinner, View } from '@/framework/ui/kit';
import { AnonymousPurchaseModal } from './AnonymousPurchaseModal';
import { Confirmation } from './Confirmation';
import { OrderCompleteStatic } from './OrderCompleteStatic';
import { OrderDetails } from './OrderDetails';
import type { CheckoutSuccessScreen } from './useCheckoutSuccess';

const Footer = ({ isGuest, goToOrders, goToHome }: CheckoutSuccessScreen) => (
  <View className="checkoutSuccess.gridElements.stickyFooter">
    {!isGuest && (
      <Button
        text={texts().checkout.GO_TO_ORDERS}
        className="checkoutSuccess.gridElements.goToOrdersButton"
        textClassName="checkoutSuccess.gridElements.goToOrdersText"
        onPress={goToOrders}
      />
    )}
    <Button
      text={texts().checkout.CONTINUE_SHOPPING}
      className="checkoutSuccess.gridElements.goToHomeButton"
      textClassName="checkoutSuccess.gridElements.goToHomeText"
      iconName="next-arrow"
      iconClassName="checkoutSuccess.gridElements.goToHomeIcon"
      onPress={goToHome}
    />
  </View>
);

const Body = ({ pending, order, load, userName, isInvited, ...screen }: CheckoutSuccessScreen) => {
  if (pending) return <Spinner transparent color="black" />;
  if (!order) return <TryAgain message={texts().checkout.ORDER_NOT_FOUND} onPress={load} />;
  return (
    <Content>
      <Confirmation userName={userName} orderNumber={order.number} />
      <View className="checkoutSuccess.gridElements.sectionContainer">
        <OrderCompleteStatic />
      </View>
      <OrderDetails order={order} />
      {isInvited && <AnonymousPurchaseModal onAccept={screen.acceptInvitation} onClose={screen.declineInvitation} />}
    </Content>
  );
};

export const CheckoutSuccessGrid = (screen: CheckoutSuccessScreen) => (
  <Container className="checkoutSuccess.gridElements.mainContainer">
    <View className="checkoutSuccess.gridElements.header">
      <IconButton
        icon="back-arrow"
        label={texts().sidebar.BACK}
        className="checkoutSuccess.gridElements.backIconContainer"
        iconClassName="checkoutSuccess.gridElements.backIcon"
        onPress={screen.goToHome}
      />
      <Text role="heading" className="checkoutSuccess.gridElements.headerTitle">
        {screen.order ? texts().checkout.SUCCESS_TITLE : texts().checkout.PAGE_TITLE}
      </Text>
    </View>
    {/* The spinner's veil stays in here, so that the way back is open while the order is on its way. */}
    <View className="checkoutSuccess.gridElements.body">
      <Body {...screen} />
    </View>
    {!screen.pending && <Footer {...screen} />}
  </Container>
);
