import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Dialog, IconButton, View } from '@/framework/ui/kit';

const sheet = 'checkoutSuccess.views.anonymousPurchaseModal';

interface Props {
  onAccept: () => void;
  onClose: () => void;
}

/** Invites a guest who has just bought to become a member. */
export const AnonymousPurchaseModal = ({ onAccept, onClose }: Props) => {
  const { ANONYMOUS_TITLE, ANONYMOUS_DESCRIPTION, ANONYMOUS_BUTTON } = texts().checkout;
  return (
    <Dialog label={ANONYMOUS_TITLE} veilClassName={`${sheet}.modal`} className={`${sheet}.container`} onClose={onClose}>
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
      <Button text={ANONYMOUS_BUTTON} className={`${sheet}.button`} textClassName={`${sheet}.buttonText`} onPress={onAccept} />
    </Dialog>
  );
};
