import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { emailField } from '@/framework/screens/shared/emailField';
import { Page } from '@/framework/screens/shared/Page';
import { PhoneField } from '@/framework/screens/shared/PhoneField';
import { Input, Text } from '@/framework/ui/components';
import { Button, Icon, IconButton, View } from '@/framework/ui/kit';
import { Consents } from './Consents';
import type { GuestLoginFormScreen } from './useGuestLoginForm';

export const GuestLoginFormGrid = ({ form, close }: GuestLoginFormScreen) => {
  const { PAGE_TITLE, PHONE, EMAIL, INFO, CONTINUE } = texts().checkoutGuestLogin;
  const addressField = useRef<TextInput>(null);
  return (
    <Page
      className="guestLoginForm.gridElements.container"
      contentClassName="guestLoginForm.gridElements.content"
      pending={form.isSending}
      header={
        <View className="guestLoginForm.gridElements.closeIconContainer">
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            iconClassName="guestLoginForm.gridElements.closeIcon"
            onPress={close}
          />
        </View>
      }
    >
      <View className="guestLoginForm.gridElements.pageTitleContainer">
        <Text role="heading" className="guestLoginForm.gridElements.pageTitle">
          {PAGE_TITLE}
        </Text>
      </View>
      <PhoneField
        label={PHONE}
        placeholder={PHONE}
        prefix="05"
        {...form.field('phone')}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => addressField.current?.focus()}
      />
      <Input
        {...emailField}
        fwRef={addressField}
        label={EMAIL}
        placeholder={EMAIL}
        {...form.field('user_email')}
        returnKeyType="done"
        onSubmitEditing={() => form.values.confirm && form.send()}
      />
      <View className="guestLoginForm.gridElements.infoContainer">
        <Icon name="info" className="guestLoginForm.gridElements.infoIcon" />
        <Text className="guestLoginForm.gridElements.infoText">{INFO}</Text>
      </View>
      <Consents validation={form.messages('confirm')} onChange={(bothGiven) => form.set('confirm', bothGiven)} />
      <View className="guestLoginForm.gridElements.sendButtonContainer">
        <Button
          text={CONTINUE}
          className="guestLoginForm.gridElements.button"
          textClassName="guestLoginForm.gridElements.buttonText"
          disabledClassName="guestLoginForm.gridElements.buttonDisabled"
          disabled={!form.values.confirm}
          {...form.button}
        />
      </View>
    </Page>
  );
};
