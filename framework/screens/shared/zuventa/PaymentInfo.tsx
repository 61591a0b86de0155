import { texts } from '@/framework/core/locale/language';
import { useFields } from '@/framework/core/store/hooks';
import { Text } from '@/framework/ui/components';
import { IconButton, Modal, SafeAreaInsets, spoken, View } from '@/framework/ui/kit';

interface Props {
  barHeight: number;
  onClose: () => void;
}

/** Between box and bar, on the product page and in the basket, where another button lies on the bar. */
const extraPadding = [5, 40] as const;

/** Explains the fast checkout in a box just above its bar. */
export const PaymentInfo = ({ barHeight, onClose }: Props) => {
  const { isBasket } = useFields(({ app }) => ({ isBasket: app.currentPage === 'Basket' }));
  const marginBottom = SafeAreaInsets().bottom + barHeight + extraPadding[isBasket ? 1 : 0];
  return (
    <Modal transparent aria-label={spoken(texts().spokenOnly.ABOUT_FAST_CHECKOUT)} onRequestClose={onClose}>
      <View className="zuventa.paymentButton.modalContainer">
        <View className="zuventa.paymentButton.modalContent" defaultStyle={{ marginBottom }}>
          <IconButton icon="close" label={texts().currency.CLOSE} className="zuventa.paymentButton.closeIcon" onPress={onClose} />
          <Text className="zuventa.paymentButton.modalText">{texts().product.ZUVENTA_INFO_TEXT}</Text>
        </View>
      </View>
    </Modal>
  );
};
