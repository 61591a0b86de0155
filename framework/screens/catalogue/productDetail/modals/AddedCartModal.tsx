import { useEffect } from 'react';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Dialog, Icon, View } from '@/framework/ui/kit';

const SHEET = 'productDetail.modals.addedToCartModal.modal';
const SHOWN_FOR = 2000;

/** Confirms an add and goes by itself. `hideModal` must stay the same function, or the time would start anew. */
export const AddedCartModal = ({ quantity, hideModal }: { quantity: number; hideModal: () => void }) => {
  useEffect(() => {
    const timer = setTimeout(() => hideModal(), SHOWN_FOR);
    return () => {
      clearTimeout(timer);
      hideModal();
    };
  }, [hideModal]);

  const { BASKET_MODAL_TITLE, ADDED_TO_CART_TEXT } = texts().product;
  return (
    <Dialog
      testID="added-to-cart-modal-content"
      label={BASKET_MODAL_TITLE}
      veilClassName={`${SHEET}.modalContainer`}
      className={`${SHEET}.modalContent`}
    >
      <View className={`${SHEET}.contentWrapper`}>
        <Icon name="basket" className={`${SHEET}.contentIcon`} />
        <Text role="alert" className={`${SHEET}.contentText`} textParams={{ count: quantity }}>
          {ADDED_TO_CART_TEXT}
        </Text>
      </View>
    </Dialog>
  );
};
