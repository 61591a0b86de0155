import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import {
  Button,
  Content,
  hitSlopFor,
  Icon,
  Modal,
  SafeAreaView,
  spoken,
  TouchableOpacity,
  type ValidationMessages,
  View,
} from '@/framework/ui/kit';
import { SplitInput } from './SplitInput';
import { Text } from './Text';

type Messages = ValidationMessages[number];

interface Props {
  hideSmsModal: () => void;
  /** Reads the form that waits for the code. */
  getFormValue: (field: 'phone') => string | undefined;
  handleOnSmsFormChange: (field: 'code', code: string) => void;
  /** Sends that form together with the code. */
  handleRegisterWithSmsForm: () => void;
  resendSms: () => void;
  hasResendSms: boolean;
  /** Until a new code may be asked for. The screen counts them down. */
  seconds: number;
  validation?: { code?: Messages };
  apiError?: { detail?: string; non_field_errors?: Messages };
  allowAlphabetic?: boolean;
  codeLength?: number;
}

const SHEET = 'signUp.views.smsVerification';
const ARROW = 18;

const Description = ({ phone = '', codeLength }: { phone?: string; codeLength: number }) => {
  const { PART_1, PHONE, PART_2, CODE_LENGTH, PART_3 } = texts().signUp.SMS_VERIFICATION_DESCRIPTION;
  const bold = [`${SHEET}.description`, 'custom.fontFamily.bold'] as const;
  return (
    <Text className={`${SHEET}.description`}>
      {PART_1}
      <Text className={bold} textParams={{ phoneNumber: phone.slice(-4) }}>
        {PHONE}
      </Text>
      {PART_2}
      <Text className={bold} textParams={{ codeLength }}>
        {CODE_LENGTH}
      </Text>
      {PART_3}
    </Text>
  );
};

/** The window in which the shopper types the code that came by SMS. It is open for as long as it is mounted. */
export const SmsVerification = ({
  hideSmsModal,
  hasResendSms,
  seconds,
  validation,
  apiError,
  codeLength = 8,
  ...props
}: Props) => {
  const [code, setCode] = useState('');
  const { signUp, sidebar } = texts();
  const refusal = apiError?.detail;

  const enter = (typed: string) => {
    props.handleOnSmsFormChange('code', typed);
    setCode(typed);
  };

  return (
    <Modal animationType="slide" aria-label={spoken(signUp.SMS_VERIFICATION_TITLE)} onRequestClose={hideSmsModal}>
      <SafeAreaView>
        <View className={`${SHEET}.header`}>
          <TouchableOpacity
            className={`${SHEET}.backButton`}
            aria-label={spoken(sidebar.BACK)}
            hitSlop={hitSlopFor({ width: ARROW, height: ARROW })}
            onPress={() => hideSmsModal()}
          >
            <Icon name="back-arrow" size={ARROW} />
          </TouchableOpacity>
          <Text role="heading" className={`${SHEET}.title`}>
            {signUp.SMS_VERIFICATION_TITLE}
          </Text>
        </View>
        <Content>
          <View className={`${SHEET}.form`}>
            {hasResendSms && !refusal && seconds !== 0 && (
              <Text role="timer" className={`${SHEET}.countdown`}>{`${seconds} sn.`}</Text>
            )}
            {hasResendSms && !!refusal && (
              <Text role="alert" align="center" className="custom.spacing.mb20">
                {refusal}
              </Text>
            )}
            <Description phone={props.getFormValue('phone')} codeLength={codeLength} />
            <SplitInput
              sheet={SHEET}
              code={code}
              setCode={enter}
              maximumLength={codeLength}
              allowAlphabetic={props.allowAlphabetic}
              validation={[validation?.code, apiError?.non_field_errors]}
            />
            <View className={`${SHEET}.buttonsContainer`}>
              <View className={`${SHEET}.buttonWrapper`}>
                <Button
                  text={signUp.SMS_VERIFICATION_BUTTON_SEND}
                  className={`${SHEET}.sendButton`}
                  disabledClassName={`${SHEET}.sendButtonDisabled`}
                  textClassName={`${SHEET}.sendButtonText`}
                  disabled={code.length !== codeLength}
                  onPress={() => props.handleRegisterWithSmsForm()}
                />
              </View>
            </View>
            {!refusal && seconds === 0 && (
              <TouchableOpacity className={`${SHEET}.resendButton`} hitSlop={12} onPress={() => props.resendSms()}>
                <Text className={`${SHEET}.resendText`}>{signUp.RESEND_SMS_VERIFICATION}</Text>
              </TouchableOpacity>
            )}
          </View>
        </Content>
      </SafeAreaView>
    </Modal>
  );
};
