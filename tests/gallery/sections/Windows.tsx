/*
 * Shows the windows that open over a page, one at a time, and the agreement text inside a box of
 * fixed height. A button stores its window's name in `open`, and that name decides what is drawn.
 */
import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { Agreements, SmsVerification, SuccessModal } from '@/framework/ui/components';
import { Button, View } from '@/framework/ui/kit';
import { LONG, Sample, Section } from '@/tests/gallery/Section';

/**
 * One name serves as the button's key and text and as the value of `open`, so a new entry also
 * needs its own condition below.
 */
const WINDOWS = ['SmsVerification', 'SmsVerification refused', 'SuccessModal'] as const;

export const Windows = () => {
  const [open, setOpen] = useState<(typeof WINDOWS)[number]>();
  const close = () => setOpen(undefined);
  const { password, validation } = texts();
  // Sending the code, asking for a new one and hiding the window all just close it, so nothing is
  // sent from here.
  const sms = {
    hideSmsModal: close,
    handleRegisterWithSmsForm: close,
    resendSms: close,
    getFormValue: () => '05321234567',
    handleOnSmsFormChange: () => {},
    hasResendSms: true,
  };

  // The SMS windows are mounted only while open and so start anew each time; `SuccessModal` stays
  // mounted and is switched by `condition`.
  return (
    <Section>
      <Sample name="Windows">
        {WINDOWS.map((name) => (
          <Button key={name} text={{ tr: name, en: name }} onPress={() => setOpen(name)} />
        ))}
      </Sample>
      <Sample name="Agreements">
        <View defaultStyle={{ height: 300 }}>
          <Agreements agreement="kvkk_membership" />
        </View>
      </Sample>
      {open === 'SmsVerification' && <SmsVerification {...sms} seconds={97} />}
      {open === 'SmsVerification refused' && (
        <SmsVerification {...sms} seconds={0} codeLength={6} allowAlphabetic validation={{ code: [validation.EMPTY_MESSAGE] }} />
      )}
      <SuccessModal
        condition={open === 'SuccessModal'}
        successTitle={password.SUCCESS_TITLE}
        successContent={LONG}
        buttonText={password.SUCCESS_BUTTON}
      />
    </Section>
  );
};
