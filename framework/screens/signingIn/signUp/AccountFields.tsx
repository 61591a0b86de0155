import { type RefObject, useRef } from 'react';
import type { TextInput } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { emailField } from '@/framework/screens/shared/emailField';
import { PhoneField } from '@/framework/screens/shared/PhoneField';
import { Input, Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import { FullNameInput } from './FullNameInput';
import type { SignUpScreen } from './useSignUp';

const leadsTo = (next: RefObject<TextInput | null>) =>
  ({
    returnKeyType: 'next',
    submitBehavior: 'submit',
    onSubmitEditing: () => next.current?.focus(),
  }) as const;

/** Name, e-mail address, phone and password. Password managers know them by the form round them. */
export const AccountFields = ({ form }: Pick<SignUpScreen, 'form'>) => {
  const { signUp, validationRules } = texts();
  const { EMAIL, PHONE, PASSWORD } = signUp.PLACEHOLDERS;
  const email = useRef<TextInput>(null);
  const phone = useRef<TextInput>(null);
  const password = useRef<TextInput>(null);
  const isStrong = new RegExp(validationRules.password_sign_up.format.pattern).test(form.values.password);

  return (
    <View role="form">
      <FullNameInput form={form} {...leadsTo(email)} />
      <Input {...emailField} fwRef={email} label={EMAIL} placeholder={EMAIL} {...form.field('email')} {...leadsTo(phone)} />
      <PhoneField fwRef={phone} label={PHONE} placeholder={PHONE} prefix="05" {...form.field('phone')} {...leadsTo(password)} />
      <Input
        fwRef={password}
        secureTextEntry
        passwordHideIcon="eye"
        passwordVisibleIcon="eye-blocked"
        autoComplete="new-password"
        autoCapitalize="none"
        label={PASSWORD}
        placeholder={PASSWORD}
        {...form.field('password')}
        returnKeyType="done"
      />
      <Text className={['signUp.gridElements.passwordDescription', isStrong && 'signUp.gridElements.passwordDescriptionSuccess']}>
        {signUp.PASSWORD_DESCRIPTION}
      </Text>
    </View>
  );
};
