import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Dialog, IconButton, View } from '@/framework/ui/kit';

const SHEET = 'checkoutSuccess.views.anonymousPurchaseModal';

interface Props {
  onAccept: () => void;
  onClose: () => void;
}

/** Invites a guest who has just bought to become a member. */
export const AnonymousPurchaseModal = ({ onAccept, onClose }: Props) => {
  const { ANONYMOUS_TITLE, ANONYMOUS_DESCRIPTION, ANONYMOUS_BUTTON } = texts().checkout;
  return (
    <Dialog label={ANONYMOUS_TITLE} veilClassName={`${SHEET}.modal`} className={`${SHEET}.container`} onClose={onClose}>
      <IconButton
        icon="close"
        label={texts().currency.CLOSE}
        className={`${SHEET}.closeIconContainer`}
        iconClassName={`${SHEET}.closeIcon`}
        onPress={onClose}
      />
      <Text role="heading" className={`${SHEET}.title`}>
        {ANONYMOUS_TITLE}
      </Text>
      <View className={`${SHEET}.descriptionContainer`}>
        <Text className={`${SHEET}.description`}>{ANONYMOUS_DESCRIPTION}</Text>
      </View>
      <Button text={ANONYMOUS_BUTTON} className={`${SHEET}.button`} textClassName={`${SHEET}.buttonText`} onPress={onAccept} />
    </Dialog>
  );
};
