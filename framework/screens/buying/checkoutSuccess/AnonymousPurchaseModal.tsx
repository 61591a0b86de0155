import { Modal } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, IconButton, spoken, View } from '@/framework/ui/kit';

const sheet = 'checkoutSuccess.views.anonymousPurchaseModal';

interface Props {
  onAccept: () => void;
  onClose: () => void;
}

/** Invites a guest who has just bought to become a member. */
export const AnonymousPurchaseModal = ({ onAccept, onClose }: Props) => {
  const { ANONYMOUS_TITLE, ANONYMOUS_DESCRIPTION, ANONYMOUS_BUTTON } = texts().checkout;
  return (
    <Modal transparent statusBarTranslucent aria-label={spoken(ANONYMOUS_TITLE)} onRequestClose={onClose}>
      <View className={`${sheet}.modal`}>
        <View className={`${sheet}.container`}>
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            className={`${sheet}.closeIconContainer`}
            iconClassName={`${sheet}.closeIcon`}
            onPress={onClose}
          />
          <Text role="heading" className={`${sheet}.title`}>
            {ANONYMOUS_TITLE}
          </Text>
          <View className={`${sheet}.descriptionContainer`}>
            <Text className={`${sheet}.description`}>{ANONYMOUS_DESCRIPTION}</Text>
          </View>
          <Button
            text={ANONYMOUS_BUTTON}
            className={`${sheet}.button`}
            textClassName={`${sheet}.buttonText`}
            onPress={onAccept}
          />
        </View>
      </View>
    </Modal>
  );
};
