import type { ReactNode } from 'react';
import type { Variant } from '@/framework/containers/productDetail/records';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Dialog, View } from '@/framework/ui/kit';

interface Props {
  sheet: `productDetail.modals.${'error' | 'validation'}`;
  onClose: () => void;
  children: ReactNode;
}

const Warning = ({ sheet, onClose, children }: Props) => {
  const { VALIDATION_MODAL_TITLE, VALIDATION_MODAL_CLOSE } = texts().product;
  return (
    <Dialog
      label={VALIDATION_MODAL_TITLE}
      veilClassName={`${sheet}.modalContainer`}
      className={`${sheet}.modalContent`}
      onClose={onClose}
    >
      <View className={`${sheet}.modalInfoContainer`}>
        <View className={`${sheet}.modalTitleView`}>
          <Text role="heading" className={`${sheet}.modalTitle`}>
            {VALIDATION_MODAL_TITLE}
          </Text>
        </View>
        {children}
      </View>
      <View className={`${sheet}.modalButtonContainer`}>
        <Button
          text={VALIDATION_MODAL_CLOSE}
          className={`${sheet}.modalButton`}
          textClassName={`${sheet}.modalButtonText`}
          onPress={onClose}
        />
      </View>
    </Dialog>
  );
};

/** Why a favourite couldn't be added or removed, in the shop's words. */
export const ErrorModal = ({ error, onClose }: { error?: string | string[] } & Pick<Props, 'onClose'>) => (
  <Warning sheet="productDetail.modals.error" onClose={onClose}>
    <Text className="productDetail.modals.error.modalText">{error || texts().product.STORE_ERROR}</Text>
  </Warning>
);

/** Names all groups that lack a choice: for an edition without the quick sheet. */
export const ProductValidationModal = ({ groups, onClose }: { groups: Variant[] } & Pick<Props, 'onClose'>) => (
  <Warning sheet="productDetail.modals.validation" onClose={onClose}>
    {groups.map(({ key, title }) => (
      <Text key={key} className="productDetail.modals.validation.modalText" textParams={{ variant: title }}>
        {texts().product.SELECT_VARIANT_MODAL_TEXT}
      </Text>
    ))}
  </Warning>
);
