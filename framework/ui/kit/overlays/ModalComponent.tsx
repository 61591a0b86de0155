import type { ReactNode } from 'react';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Button } from '@/framework/ui/kit/buttons/Button';
import { IconButton } from '@/framework/ui/kit/buttons/IconButton';
import { Content } from '@/framework/ui/kit/layout/Content';
import { SafeArea } from '@/framework/ui/kit/layout/SafeArea';
import { View } from '@/framework/ui/kit/layout/View';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { Text } from '@/framework/ui/kit/text/Text';
import { Modal } from './Modal';

interface Props {
  title?: Translation;
  children?: ReactNode;
  /** Without the two buttons, the header has a cross that declines. */
  isFooterVisible?: boolean;
  approveText?: Translation;
  disapproveText?: Translation;
  handleModalStatus?: (approved: boolean) => void;
}

const page = { flex: 1, backgroundColor: '#FFF' };
const closeButton = { position: 'absolute', top: 0, right: 0, width: 45, height: 45 } as const;

/** An agreement, shown for as long as it is mounted. It wants an answer, so the back key leaves it open. */
export const ModalComponent = ({
  title,
  children,
  isFooterVisible = true,
  approveText = texts().modal.APPROVE,
  disapproveText = texts().modal.DISAPPROVE,
  handleModalStatus,
}: Props) => (
  <Modal testID="modal" transparent animationType="slide" aria-label={spoken(title)} onRequestClose={() => {}}>
    <SafeArea defaultStyle={page}>
      <View className="forms.modal.header">
        {title && (
          <Text role="heading" className="forms.modal.title" numberOfLines={2}>
            {title}
          </Text>
        )}
        {!isFooterVisible && (
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            defaultStyle={closeButton}
            iconClassName="forms.modal.closeIcon"
            onPress={() => handleModalStatus?.(false)}
          />
        )}
      </View>
      <Content className="forms.modal.modalContent">{children}</Content>
      {isFooterVisible && (
        <View className="forms.modal.footerContainer">
          <View className="forms.modal.buttonWrapper">
            <Button
              className="forms.modal.disapproveButton"
              textClassName="forms.modal.disapproveText"
              text={disapproveText}
              onPress={() => handleModalStatus?.(false)}
            />
          </View>
          <View className="forms.modal.buttonWrapper">
            <Button
              className="forms.modal.approveButton"
              textClassName="forms.modal.approveText"
              text={approveText}
              onPress={() => handleModalStatus?.(true)}
            />
          </View>
        </View>
      )}
    </SafeArea>
  </Modal>
);
