import type { ReactNode } from 'react';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Agreements, Text } from '@/framework/ui/components';
import { IconButton, Modal, SafeAreaView, spoken, View } from '@/framework/ui/kit';

export type AgreementSheet =
  | 'menu.agreements.agreementItem'
  | 'guestLoginForm.views.agreementModal'
  | 'signUp.signUpModal'
  | 'orders.cancelRefund.agreementModal'
  | 'profile.views.footerSection';

interface Props {
  sheet: AgreementSheet;
  agreement: string;
  title: Translation | string;
  /** Shown in place of looking `agreement` up, for a document whose URL the caller has. */
  document?: ReactNode;
  animationType?: 'fade';
  /** Only the close button closes it. */
  ignoresBackKey?: boolean;
  onClose: () => void;
}

/** One of the shop's legal documents over the form, for as long as it is mounted. */
export const AgreementModal = ({ sheet, agreement, title, document, animationType, ignoresBackKey, onClose }: Props) => (
  <Modal transparent animationType={animationType} aria-label={spoken(title)} onRequestClose={() => ignoresBackKey || onClose()}>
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
