import { texts } from '@/framework/core/locale/language';
import { emailField } from '@/framework/screens/shared/emailField';
import { Text } from '@/framework/ui/components';
import { Button, Container, Content, Header, Icon, Input, Spinner, View } from '@/framework/ui/kit';
import type { ForgotPasswordScreen } from './useForgotPassword';

const Form = ({ email, setEmail, messages, handleFormSubmit }: ForgotPasswordScreen) => {
  const { DESCRIPTION, INPUT_TEXT, BUTTON_TEXT } = texts().forgotPassword;
  return (
    <>
      <Text className="forgotPassword.gridElements.description">{DESCRIPTION}</Text>
      <Input
        {...emailField}
        placeholder={INPUT_TEXT}
        value={email}
        validation={messages.email}
        onChangeText={setEmail}
        returnKeyType="send"
        onSubmitEditing={handleFormSubmit}
      />
      <Button
        text={BUTTON_TEXT}
        className={['forms.button.regular', 'custom.spacing.mt15']}
        validation={messages.form}
        onPress={handleFormSubmit}
      />
    </>
  );
};

const Confirmation = ({ goHome }: ForgotPasswordScreen) => {
  const { SUCCESS_TITLE, SUCCESS_DESC, SUCCESS_BUTTON_TEXT } = texts().forgotPassword;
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
  <Container className="forgotPassword.gridElements.mainContainer">
    <Header excludeRight />
    <Content className="forgotPassword.gridElements.mainContent">
      {screen.pending ? (
        <Spinner transparent />
      ) : (
        <View className="forgotPassword.gridElements.content">
          {screen.isSuccess ? <Confirmation {...screen} /> : <Form {...screen} />}
        </View>
      )}
    </Content>
  </Container>
);
