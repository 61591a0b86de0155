import type { ReactNode } from 'react';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Agreements, Text } from '@/framework/ui/components';
import { IconButton, Modal, SafeAreaView, spoken, View } from '@/framework/ui/kit';

export type AgreementSheet =
  | 'guestLoginForm.views.agreementModal'
  | 'signUp.signUpModal'
  | 'orders.cancelRefund.agreementModal'
  | 'profile.views.footerSection';

interface Props {
  sheet: AgreementSheet;
  agreement: string;
  title: Translation;
  /** Shown in place of the shop's own document, for the agreement of an outside service. */
  document?: ReactNode;
  onClose: () => void;
}

/** One of the shop's legal documents over the form, for as long as it is mounted. */
export const AgreementModal = ({ sheet, agreement, title, document, onClose }: Props) => (
  <Modal transparent aria-label={spoken(title)} onRequestClose={onClose}>
    <View className={`${sheet}.modal`}>
      <SafeAreaView className={`${sheet}.safeArea`}>
        <View className={`${sheet}.pdfHeader`}>
          <View className={`${sheet}.holder`} />
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            className={`${sheet}.closeIconWrapper`}
            iconClassName={`${sheet}.closeIcon`}
            onPress={onClose}
          />
          <Text role="heading" numberOfLines={sheet === 'signUp.signUpModal' ? 2 : 1} className={`${sheet}.agreementTitle`}>
            {title}
          </Text>
        </View>
        <View className={`${sheet}.blankPage`}>{document ?? <Agreements agreement={agreement} title={title} />}</View>
      </SafeAreaView>
    </View>
  </Modal>
);
