import { texts } from '@/framework/core/locale/language';
import { useAccountSettings } from '@/framework/screens/account/shared/useAccountSettings';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity } from '@/framework/ui/kit';

export const AnonymizationLink = () => {
  const { handleOnAnonymizeUser } = useAccountSettings();
  return (
    <TouchableOpacity className="custom.alignSelf.center" onPress={handleOnAnonymizeUser}>
      <Text className="profile.gridElements.deleteAccountText">{texts().accountSettings.ANONYMIZE_USER_BUTTON_TEXT}</Text>
    </TouchableOpacity>
  );
};
