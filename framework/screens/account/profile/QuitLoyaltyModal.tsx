import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Dialog, View } from '@/framework/ui/kit';

const SHEET = 'profile.views.footerSection';

interface Props {
  visible: boolean;
  onQuit: () => void;
  onStay: () => void;
}

/** Leaving the club deletes the points, so the shopper confirms it first. */
export const QuitLoyaltyModal = ({ visible, onQuit, onStay }: Props) => {
  const { LOYALTY_QUIT_TITLE, LOYALTY_QUIT_DESCRIPTION, LOYALTY_QUIT_NO, LOYALTY_QUIT_YES } = texts().profile;
  return (
    <Dialog
      visible={visible}
      label={LOYALTY_QUIT_TITLE}
      veilClassName={`${SHEET}.quitModal`}
      className={`${SHEET}.quitModalContent`}
    >
      <Text role="heading" className={`${SHEET}.quitModalTitle`}>
        {LOYALTY_QUIT_TITLE}
      </Text>
      <Text className={`${SHEET}.quitModalDescription`}>{LOYALTY_QUIT_DESCRIPTION}</Text>
      <View className="custom.layout.fdRow">
        <Button
          text={LOYALTY_QUIT_NO}
          className={`${SHEET}.quitNoButton`}
          textClassName={`${SHEET}.quitNoButtonText`}
          onPress={onStay}
        />
        <Button
          text={LOYALTY_QUIT_YES}
          className={`${SHEET}.quitYesButton`}
          textClassName={`${SHEET}.quitYesButtonText`}
          onPress={onQuit}
        />
      </View>
    </Dialog>
  );
};
