import { texts } from '@/framework/core/locale/language';
import { Page } from '@/framework/screens/shared/Page';
import { CloseRow } from '@/framework/screens/signingIn/shared/CloseRow';
import { SmsVerification, Text } from '@/framework/ui/components';
import { Button, Content, TouchableOpacity, View } from '@/framework/ui/kit';
import { AccountFields } from './AccountFields';
import { ClubSwitch } from './ClubSwitch';
import { SignUpConsents } from './SignUpConsents';
import type { SignUpScreen } from './useSignUp';

const Tabs = ({ openSignIn }: Pick<SignUpScreen, 'openSignIn'>) => (
  <View className="signUp.gridElements.navigationTabsContainer">
    <TouchableOpacity className="signUp.gridElements.loginTabButton" activeOpacity={1} hitSlop={2} onPress={openSignIn}>
      <Text className="signUp.gridElements.loginTabText">{texts().signUp.SIGN_IN_TAB}</Text>
    </TouchableOpacity>
    <View className="signUp.gridElements.signUpTabButton">
      <Text role="heading" className="signUp.gridElements.signUpTabText">
        {texts().signUp.SIGN_UP_BUTTON}
      </Text>
    </View>
  </View>
);

export const SignUpGrid = ({ form, pending, smsStep, handleRegister, close, openSignIn, ...loyalty }: SignUpScreen) => {
  const { SIGN_UP_DESCRIPTION, SIGN_UP_BUTTON, SIGN_IN_BUTTON } = texts().signUp;
  return (
    <Page
      className="signUp.gridElements.container"
      pending={pending}
      header={<CloseRow sheet="signUp.gridElements" onPress={close} />}
    >
      {!pending && !smsStep && (
        <Content className="signUp.gridElements.content">
          <Tabs openSignIn={openSignIn} />
          <Text className="signUp.gridElements.description">{SIGN_UP_DESCRIPTION}</Text>
          <AccountFields form={form} />
          <ClubSwitch form={form} />
          <SignUpConsents form={form} {...loyalty} />
          <Button
            text={SIGN_UP_BUTTON}
            className="signUp.gridElements.button"
            textClassName="signUp.gridElements.buttonText"
            disabledClassName="signUp.gridElements.buttonDisabled"
            disabled={!form.values.confirm}
            validation={form.button.validation}
            validationClassName={['forms.button.buttonValidationText', 'custom.spacing.mt20']}
            onPress={handleRegister}
          />
          <View className="signUp.gridElements.signInContainer">
            <Text className="signUp.gridElements.signIn">{SIGN_IN_BUTTON.DESCRIPTION}</Text>
            <TouchableOpacity hitSlop={12} onPress={close}>
              <Text className="signUp.gridElements.signInUnderlined">{SIGN_IN_BUTTON.SIGN_IN}</Text>
            </TouchableOpacity>
          </View>
        </Content>
      )}
      {smsStep && <SmsVerification {...smsStep} />}
    </Page>
  );
};
