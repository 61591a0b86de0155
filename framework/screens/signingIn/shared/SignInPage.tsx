import { type ReactNode, useRef } from 'react';
import type { TextInput } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { emailField } from '@/framework/screens/shared/emailField';
import { Page } from '@/framework/screens/shared/Page';
import { Input, Text } from '@/framework/ui/components';
import { Button, Content, TouchableOpacity, View } from '@/framework/ui/kit';
import { CloseRow } from './CloseRow';
import type { SignInForm } from './useSignInForm';

interface Props extends SignInForm {
  sheet: 'signIn.gridElements' | 'guestLogin.gridElements';
  /** The page doesn't know yet which other ways it offers, and shows only its close button. */
  isLoading?: boolean;
  /** Other ways on, under the button. */
  children?: ReactNode;
}

const TAB_SLOP = { top: 2, bottom: 2 };
/** Downwards only: above it lies the password. */
const LINK_SLOP = { bottom: 24 };

const Tabs = ({ sheet, openSignUp }: Props) => (
  <View className={`${sheet}.navigationWrapper`}>
    <View className={`${sheet}.signInBtn`}>
      <Text role="heading" className={`${sheet}.signInBtnText`}>
        {texts().signIn.CONTENT_TITLE}
      </Text>
    </View>
    <TouchableOpacity className={`${sheet}.registerBtn`} activeOpacity={1} hitSlop={TAB_SLOP} onPress={openSignUp}>
      <Text className={`${sheet}.registerBtnText`}>{texts().signIn.REGISTER_TITLE}</Text>
    </TouchableOpacity>
  </View>
);

/** Password managers know the pair by the form round it and by the names under `autoComplete`. */
const Credentials = ({ form }: Props) => {
  const { EMAIL, PASSWORD } = texts().signIn;
  const passwordField = useRef<TextInput>(null);
  return (
    <View role="form">
      <Input
        {...emailField}
        autoComplete="username"
        label={EMAIL}
        placeholder={EMAIL}
        {...form.field('email')}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <Input
        fwRef={passwordField}
        secureTextEntry
        passwordHideIcon="eye"
        passwordVisibleIcon="eye-blocked"
        autoComplete="current-password"
        label={PASSWORD}
        placeholder={PASSWORD}
        {...form.field('password')}
        returnKeyType="go"
        onSubmitEditing={form.send}
      />
    </View>
  );
};

/** The page that asks for address and password, by itself or on the way to the checkout. */
export const SignInPage = (props: Props) => {
  const { sheet, pending, isLoading, form, close, openForgotPassword, children } = props;
  const { signIn } = texts();
  return (
    <Page className={`${sheet}.mainContainer`} pending={pending} header={<CloseRow sheet={sheet} onPress={close} />}>
      {!pending && !isLoading && (
        <Content className={`${sheet}.mainContent`}>
          <Tabs {...props} />
          <Text className={`${sheet}.descriptionText`}>{signIn.LOGIN_DESCRIPTION}</Text>
          <Credentials {...props} />
          <TouchableOpacity className={`${sheet}.forgotPassWrapper`} hitSlop={LINK_SLOP} onPress={openForgotPassword}>
            <Text className={`${sheet}.forgotPassText`}>{signIn.FORGOT_PASSWORD}</Text>
          </TouchableOpacity>
          <Button
            text={signIn.LOGIN_BUTTON}
            className={`${sheet}.loginBtn`}
            textClassName={`${sheet}.loginBtnText`}
            {...form.button}
            validationClassName={['forms.button.buttonValidationText', 'custom.spacing.mt20']}
          />
          {children}
        </Content>
      )}
    </Page>
  );
};
