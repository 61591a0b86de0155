import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Button, Switch, spoken, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { CodeWindow } from './CodeWindow';
import type { NotificationsScreen } from './useNotifications';

const SHEET = 'notifications.gridElements';

const switchColors = {
  trackColor: { false: Colors.borderLight, true: Colors.primary },
  thumbColor: Colors.white,
};

interface PermissionProps {
  channel: 'email' | 'sms';
  text: Translation;
  value: boolean | undefined;
  onValueChange: (value: boolean) => void;
}

const Permission = ({ channel, text, value, ...control }: PermissionProps) => (
  <View className={`${SHEET}.${channel}TextWrapper`}>
    <Switch {...switchColors} {...control} aria-label={spoken(text)} value={Boolean(value)} />
    <Text aria-hidden className={`${SHEET}.${channel}SwitchText`}>
      {text}
    </Text>
  </View>
);

const Permissions = ({ messages, smsVerificationVisible, handleSubmit, ...screen }: NotificationsScreen) => {
  const { CONTENT, EMAIL, SMS, SAVE, SUCCESS } = texts().notifications;
  return (
    <>
      <View className={`${SHEET}.notificationsWrapper`}>
        <View className={`${SHEET}.contentTextWrapper`}>
          <Text className={`${SHEET}.contentText`}>{CONTENT}</Text>
        </View>
        <Permission channel="email" text={EMAIL} value={screen.emailChecked} onValueChange={screen.setEmailChecked} />
        <Permission channel="sms" text={SMS} value={screen.smsChecked} onValueChange={screen.setSmsChecked} />
      </View>
      <View className="custom.spacing.mh10">
        <Button
          text={SAVE}
          className={['forms.button.regular', 'custom.spacing.mv15']}
          validation={smsVerificationVisible ? [] : messages}
          validationClassName="forms.picker.validationText"
          onPress={() => handleSubmit()}
        />
      </View>
      {screen.isUpdateSuccessful && (
        <Text role="status" className={`${SHEET}.successText`}>
          {SUCCESS}
        </Text>
      )}
      {smsVerificationVisible && (
        <CodeWindow {...screen.code} messages={messages} onSend={handleSubmit} onClose={screen.closeSmsVerification} />
      )}
    </>
  );
};

export const NotificationsGrid = (screen: NotificationsScreen) => (
  <Page className={`${SHEET}.container`} contentClassName={`${SHEET}.content`} pending={screen.pending} failed={screen.failed}>
    {!screen.pending && <Permissions {...screen} />}
  </Page>
);
