import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { goHome } from '@/framework/core/navigation/service';
import { actionsOf, dispatch, useFields } from '@/framework/core/store/hooks';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';

const openAlert = (description: Translation, buttons: { text: Translation; onPress?: () => void }[]) =>
  dispatch(
    showAlert({
      title: Language.translate(texts().accountSettings.ANONYMIZE_USER_CONFIRM_TITLE),
      description: Language.translate(description),
      buttons: buttons.map(({ text, onPress }) => ({
        text: Language.translate(text),
        onPress() {
          onPress?.();
          dispatch(hideAlert());
        },
      })),
    }),
  );

/** Follows the request and not the store, so that it also ends well when the shopper has left the screen meanwhile. */
const cancelMembership = async () => {
  const { anonymizeUser, resetUserAnonymization } = actionsOf('accountSettings');
  if (!(await anonymizeUser())) return;

  const { ANONYMIZE_USER_SUCCEEDED, ANONYMIZE_USER_SUCCEEDED_ACCEPT } = texts().accountSettings;
  void actionsOf('auth').forceLogOut();
  resetUserAnonymization();
  goHome();
  openAlert(ANONYMIZE_USER_SUCCEEDED, [{ text: ANONYMIZE_USER_SUCCEEDED_ACCEPT }]);
};

/** The end of a membership, for the profile's link and the settings screen's button. */
export const useAccountSettings = () => {
  const { pending } = useFields(({ accountSettings }) => ({ pending: accountSettings.pending }));
  const accept = useOneAtATime(cancelMembership);

  const handleOnAnonymizeUser = () => {
    const { ANONYMIZE_USER_CONFIRM_DESC, ANONYMIZE_USER_CONFIRM_CANCEL, ANONYMIZE_USER_CONFIRM_ACCEPT } = texts().accountSettings;
    openAlert(ANONYMIZE_USER_CONFIRM_DESC, [
      { text: ANONYMIZE_USER_CONFIRM_CANCEL },
      { text: ANONYMIZE_USER_CONFIRM_ACCEPT, onPress: accept },
    ]);
  };

  return { pending, handleOnAnonymizeUser };
};

export type AccountSettingsScreen = ReturnType<typeof useAccountSettings>;
