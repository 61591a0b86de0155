import { Modal } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { Button, spoken, View } from '@/framework/ui/kit';
import { SheetBody } from './SheetBody';

interface Props {
  visible: boolean;
  title: Translation;
  question: Translation;
  confirmText: Translation;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks before a line, or all of them, leaves the basket. */
export const RemovalQuestion = ({ visible, title, question, confirmText, onConfirm, onClose }: Props) => (
  <Modal transparent visible={visible} animationType="slide" aria-label={spoken(title)} onRequestClose={onClose}>
    <View className="basket.gridElements.summaryModalWrapper">
      <SheetBody onClose={onClose}>
        <Text role="heading" className="basket.itemRemoveButton.removeModalTitle">
          {title}
        </Text>
        <Text className="basket.itemRemoveButton.removeModalText">{question}</Text>
        <View className="basket.itemRemoveButton.removeModalButtonsWrapper">
          <Button
            text={confirmText}
            className="basket.itemRemoveButton.removeModalConfirmButtonWrapper"
            textClassName="basket.itemRemoveButton.removeModalConfirmButtonText"
            // An answered question can still be pressed while it slides away.
            onPress={visible ? () => onConfirm() : undefined}
          />
          <Button
            text={texts().basket.DELETE_MODAL_CANCEL_BUTTON}
            className="basket.itemRemoveButton.removeModalCancelButtonWrapper"
            textClassName="basket.itemRemoveButton.removeModalCancelButtonText"
            onPress={onClose}
          />
        </View>
      </SheetBody>
    </View>
  </Modal>
);
