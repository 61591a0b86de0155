import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';

const Dot = () => (
  <View className="checkoutSuccess.views.progressBar.circle">
    <View className="checkoutSuccess.views.progressBar.dot" />
  </View>
);

const NextStep = () => (
  <View className="checkoutSuccess.views.progressBar.container">
    <View className="checkoutSuccess.views.progressBar.line" />
    <Dot />
  </View>
);

/** Address, delivery and payment: all three are done. */
const ProgressBar = () => (
  <View className="custom.layout.fdRow">
    <Dot />
    <NextStep />
    <NextStep />
  </View>
);

export const Confirmation = ({ userName, orderNumber }: { userName?: string; orderNumber?: string }) => {
  const { ACKNOWLEDGE_APPROVED, SUCCESS_INFO } = texts().checkout;
  return (
    <View className="checkoutSuccess.gridElements.container">
      <ProgressBar />
      <View className="checkoutSuccess.gridElements.successTitleContainer">
        <Text role="heading" className="checkoutSuccess.gridElements.successTitleText">
          {ACKNOWLEDGE_APPROVED}
        </Text>
      </View>
      <View className="checkoutSuccess.gridElements.successInfoContainer">
        {userName ? (
          <Text className="checkoutSuccess.gridElements.successInfoText" textParams={{ userName }}>
            {SUCCESS_INFO.USERNAME}
          </Text>
        ) : null}
        <Text className="checkoutSuccess.gridElements.successInfoText">
          {orderNumber ? (
            <Text className={['checkoutSuccess.gridElements.successInfoText', 'checkoutSuccess.gridElements.boldText']}>
              {`${orderNumber} `}
            </Text>
          ) : null}
          {SUCCESS_INFO.INFO}
        </Text>
      </View>
    </View>
  );
};
