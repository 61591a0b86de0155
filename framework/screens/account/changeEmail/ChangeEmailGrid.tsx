import { texts } from '@/framework/core/locale/language';
import { emailField } from '@/framework/screens/shared/emailField';
import { Page } from '@/framework/screens/shared/Page';
import { Success } from '@/framework/ui/components';
import { Button, Input, View } from '@/framework/ui/kit';
import type { ChangeEmailScreen } from './useChangeEmail';

export const ChangeEmailGrid = ({ form, currentEmail, pending, isSuccess }: ChangeEmailScreen) => {
  const { NEW_EMAIL, NEW_EMAIL_REPEAT, PASSWORD, CHANGE_BUTTON, SUCCESS_TITLE, SUCCESS_CONTENT, SUCCESS_BUTTON } = texts().email;
  return (
    <Page
      className="changeEmail.gridElements.container"
      contentClassName="changeEmail.gridElements.mainContent"
      pending={pending}
    >
      {!pending && !isSuccess && (
        <View className="changeEmail.gridElements.content">
          {!!currentEmail && <Input editable={false} aria-label={currentEmail} value={currentEmail} />}
          <Input {...emailField} placeholder={NEW_EMAIL} {...form.field('email')} />
          <Input {...emailField} placeholder={NEW_EMAIL_REPEAT} {...form.field('repeat_email')} />
          <Input
            secureTextEntry
            autoComplete="current-password"
            placeholder={PASSWORD}
            {...form.field('password')}
            returnKeyType="send"
            onSubmitEditing={form.send}
          />
          <Button text={CHANGE_BUTTON} className={['forms.button.regular', 'custom.spacing.mt15']} {...form.button} />
        </View>
      )}
      <Success condition={isSuccess} successTitle={SUCCESS_TITLE} successContent={SUCCESS_CONTENT} buttonText={SUCCESS_BUTTON} />
    </Page>
  );
};
