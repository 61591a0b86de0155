import { Modal } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Agreements, Text } from '@/framework/ui/components';
import { IconButton, SafeAreaView, spoken, View } from '@/framework/ui/kit';

interface Props {
  agreement: string;
  title: Translation;
  onClose: () => void;
}

/** One of the shop's legal documents over the form, for as long as it is drawn. */
export const AgreementModal = ({ agreement, title, onClose }: Props) => (
  <Modal transparent aria-label={spoken(title)} onRequestClose={onClose}>
    <View className="guestLoginForm.views.agreementModal.modal">
      <SafeAreaView className="guestLoginForm.views.agreementModal.safeArea">
        <View className="guestLoginForm.views.agreementModal.pdfHeader">
          <View className="guestLoginForm.views.agreementModal.holder" />
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            className="guestLoginForm.views.agreementModal.closeIconWrapper"
            iconClassName="guestLoginForm.views.agreementModal.closeIcon"
            onPress={onClose}
          />
          <Text role="heading" numberOfLines={1} className="guestLoginForm.views.agreementModal.agreementTitle">
            {title}
          </Text>
        </View>
        <View className="guestLoginForm.views.agreementModal.blankPage">
          <Agreements agreement={agreement} title={title} />
        </View>
      </SafeAreaView>
    </View>
  </Modal>
);
