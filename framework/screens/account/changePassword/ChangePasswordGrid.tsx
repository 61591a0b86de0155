import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Page } from '@/framework/screens/shared/Page';
import { Input, Success } from '@/framework/ui/components';
import { Button, View } from '@/framework/ui/kit';
import type { ChangePasswordScreen } from './useChangePassword';

const secret = (label: Translation) => ({ secureTextEntry: true, label, placeholder: label });
const newSecret = (label: Translation) =>
  ({ ...secret(label), autoComplete: 'new-password', containerClassName: 'custom.spacing.mt10' }) as const;

export const ChangePasswordGrid = ({ form, pending, isSuccess }: ChangePasswordScreen) => {
  const { OLD_PASSWORD, NEW_PASSWORD, NEW_PASSWORD_REPEAT, CHANGE_BUTTON, SUCCESS_TITLE, SUCCESS_BUTTON } = texts().password;
  return (
    <Page
      className="changePassword.gridElements.mainContainer"
      contentClassName="changePassword.gridElements.mainContent"
      pending={pending}
    >
      {!pending && !isSuccess && (
        <View className="changePassword.gridElements.contentWrapper">
          <Input {...secret(OLD_PASSWORD)} {...form.field('old_password')} autoComplete="current-password" />
          <Input {...newSecret(NEW_PASSWORD)} {...form.field('new_password1')} />
          <Input
            {...newSecret(NEW_PASSWORD_REPEAT)}
            {...form.field('new_password2')}
            returnKeyType="send"
            onSubmitEditing={form.send}
          />
          <Button text={CHANGE_BUTTON} className={['forms.button.regular', 'custom.spacing.mt20']} {...form.button} />
        </View>
      )}
      <Success condition={isSuccess} successTitle={SUCCESS_TITLE} buttonText={SUCCESS_BUTTON} />
    </Page>
  );
};
