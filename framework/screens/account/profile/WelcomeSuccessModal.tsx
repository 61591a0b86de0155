import { texts } from '@/framework/core/locale/language';
import { goHome } from '@/framework/core/navigation/service';
import { Text } from '@/framework/ui/components';
import { Button, Dialog } from '@/framework/ui/kit';

const SHEET = 'profile.views.welcomeSuccessModal';

/** Greets a new member of the club. Its button is the only way on. */
export const WelcomeSuccessModal = ({ condition, closeModal }: { condition: boolean; closeModal: () => void }) => {
  const { WELCOME_SUCCESS_TITLE, WELCOME_SUCCESS_DESCRIPTION, WELCOME_SUCCESS_BUTTON } = texts().profile;
  const leave = () => {
    closeModal();
    goHome();
  };
  return (
    <Dialog visible={condition} label={WELCOME_SUCCESS_TITLE} veilClassName={`${SHEET}.container`} className={`${SHEET}.content`}>
      <Text role="heading" className={`${SHEET}.title`}>
        {WELCOME_SUCCESS_TITLE}
      </Text>
      <Text className={`${SHEET}.description`}>{WELCOME_SUCCESS_DESCRIPTION}</Text>
      <Button text={WELCOME_SUCCESS_BUTTON} className={`${SHEET}.button`} textClassName={`${SHEET}.buttonText`} onPress={leave} />
    </Dialog>
  );
};
