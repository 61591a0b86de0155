import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { emailField } from '@/framework/screens/shared/emailField';
import { Input, Text } from '@/framework/ui/components';
import { Button, Container, Content, Icon, IconButton, View } from '@/framework/ui/kit';
import { Consents } from './Consents';
import { PhoneField } from './PhoneField';
import type { GuestLoginFormScreen } from './useGuestLoginForm';

export const GuestLoginFormGrid = ({ form, messages, handleOnChange, send, close }: GuestLoginFormScreen) => {
  const { PAGE_TITLE, PHONE, EMAIL, INFO, CONTINUE } = texts().checkoutGuestLogin;
  const addressField = useRef<TextInput>(null);
  return (
    <Container className="guestLoginForm.gridElements.container">
      <View className="guestLoginForm.gridElements.closeIconContainer">
        <IconButton
          icon="close"
          label={texts().currency.CLOSE}
          iconClassName="guestLoginForm.gridElements.closeIcon"
          onPress={close}
        />
      </View>
      <Content className="guestLoginForm.gridElements.content">
        <View className="guestLoginForm.gridElements.pageTitleContainer">
          <Text role="heading" className="guestLoginForm.gridElements.pageTitle">
            {PAGE_TITLE}
          </Text>
        </View>
        <PhoneField
          label={PHONE}
          placeholder={PHONE}
          value={form.phone}
          validation={messages.phone}
          onChangeText={(digits) => handleOnChange('phone', digits)}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => addressField.current?.focus()}
        />
        <Input
          {...emailField}
          fwRef={addressField}
          label={EMAIL}
          placeholder={EMAIL}
          value={form.user_email}
          validation={messages.email}
          onChangeText={(text) => handleOnChange('user_email', text)}
          returnKeyType="done"
          onSubmitEditing={() => form.confirm && send()}
        />
        <View className="guestLoginForm.gridElements.infoContainer">
          <Icon name="info" className="guestLoginForm.gridElements.infoIcon" />
          <Text className="guestLoginForm.gridElements.infoText">{INFO}</Text>
        </View>
        <Consents validation={messages.confirm} onChange={(bothGiven) => handleOnChange('confirm', bothGiven)} />
        <View className="guestLoginForm.gridElements.sendButtonContainer">
          <Button
            text={CONTINUE}
            className="guestLoginForm.gridElements.button"
            textClassName="guestLoginForm.gridElements.buttonText"
            disabledClassName="guestLoginForm.gridElements.buttonDisabled"
            disabled={!form.confirm}
            validation={messages.form}
            onPress={send}
          />
        </View>
      </Content>
    </Container>
  );
};
