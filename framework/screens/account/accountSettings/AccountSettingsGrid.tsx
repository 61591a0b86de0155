import { texts } from '@/framework/core/locale/language';
import type { AccountSettingsScreen } from '@/framework/screens/account/shared/useAccountSettings';
import { Page } from '@/framework/screens/shared/Page';
import { Button } from '@/framework/ui/kit';

export const AccountSettingsGrid = ({ pending, handleOnAnonymizeUser }: AccountSettingsScreen) => (
  <Page className="accountSettings.gridElements.container" pending={pending}>
    <Button
      text={texts().accountSettings.ANONYMIZE_USER_BUTTON_TEXT}
      className="accountSettings.views.anonymizeUser.buttonContainer"
      textClassName="accountSettings.views.anonymizeUser.buttonText"
      onPress={handleOnAnonymizeUser}
    />
  </Page>
);
