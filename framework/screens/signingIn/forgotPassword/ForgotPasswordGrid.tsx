import { texts } from '@/framework/core/locale/language';
import { goHome } from '@/framework/core/navigation/service';
import { emailField } from '@/framework/screens/shared/emailField';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Button, Icon, Input, spoken, useAnnouncement, View } from '@/framework/ui/kit';
import type { ForgotPasswordScreen } from './useForgotPassword';

const Form = ({ form }: ForgotPasswordScreen) => {
  const { DESCRIPTION, INPUT_TEXT, BUTTON_TEXT } = texts().forgotPassword;
  return (
    <>
      <Text className="forgotPassword.gridElements.description">{DESCRIPTION}</Text>
      <Input {...emailField} placeholder={INPUT_TEXT} {...form.field('email')} returnKeyType="send" onSubmitEditing={form.send} />
      <Button text={BUTTON_TEXT} className={['forms.button.regular', 'custom.spacing.mt15']} {...form.button} />
    </>
  );
};

const Confirmation = () => {
  const { SUCCESS_TITLE, SUCCESS_DESC, SUCCESS_BUTTON_TEXT } = texts().forgotPassword;
  useAnnouncement(`${spoken(SUCCESS_TITLE)}\n${spoken(SUCCESS_DESC)}`);
  return (
    <>
      <View role="alert" className="forgotPassword.gridElements.succesViewContainer">
        <Icon name="circle-check" className="forgotPassword.gridElements.successIcon" />
        <Text className="forgotPassword.gridElements.boxTitle">{SUCCESS_TITLE}</Text>
        <Text className="forgotPassword.gridElements.boxContent">{SUCCESS_DESC}</Text>
      </View>
      <View className="forgotPassword.gridElements.successButtonContainer">
        <Button text={SUCCESS_BUTTON_TEXT} onPress={goHome} />
      </View>
    </>
  );
};

export const ForgotPasswordGrid = (screen: ForgotPasswordScreen) => (
  <Page
    className="forgotPassword.gridElements.mainContainer"
    contentClassName="forgotPassword.gridElements.mainContent"
    pending={screen.pending}
  >
    {!screen.pending && (
      <View className="forgotPassword.gridElements.content">{screen.isSuccess ? <Confirmation /> : <Form {...screen} />}</View>
    )}
  </Page>
);
