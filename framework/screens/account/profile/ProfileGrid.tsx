import { texts } from '@/framework/core/locale/language';
import { HiddenWhile } from '@/framework/screens/account/shared/HiddenWhile';
import { Page } from '@/framework/screens/shared/Page';
import { SmsVerification, SuccessModal } from '@/framework/ui/components';
import { FooterSection } from './FooterSection';
import { ProfileFields } from './ProfileFields';
import { QuitLoyaltyModal } from './QuitLoyaltyModal';
import type { ProfileScreen } from './useProfile';
import { WelcomeSuccessModal } from './WelcomeSuccessModal';

const CODE_LENGTH = 6;

const SmsStep = ({ form, sms }: ProfileScreen) => (
  <SmsVerification
    allowAlphabetic
    codeLength={CODE_LENGTH}
    hasResendSms={sms.hasResendSms}
    seconds={sms.seconds}
    apiError={{ detail: sms.detail, non_field_errors: sms.messages }}
    getFormValue={(field) => form.values[field]}
    handleOnSmsFormChange={(_field, code) => sms.setCode(code)}
    handleRegisterWithSmsForm={form.send}
    resendSms={sms.resend}
    hideSmsModal={sms.hide}
  />
);

export const ProfileGrid = (screen: ProfileScreen) => {
  const { pending, loyalty } = screen;
  const { SUCCESS_MESSAGE, SUCCESS_BUTTON } = texts().profile;
  return (
    <Page
      className="profile.gridElements.container"
      contentClassName="profile.gridElements.content"
      pending={pending}
      failed={screen.failed}
    >
      <HiddenWhile pending={pending}>
        <ProfileFields {...screen} />
        <FooterSection {...screen} />
      </HiddenWhile>
      <QuitLoyaltyModal visible={screen.showQuitLoyaltyModal} onQuit={loyalty.confirmQuit} onStay={loyalty.closeQuitModal} />
      <SuccessModal condition={screen.isSuccess && !pending} successTitle={SUCCESS_MESSAGE} buttonText={SUCCESS_BUTTON} />
      <WelcomeSuccessModal condition={screen.loyaltyWelcomeVisible && !pending} closeModal={screen.hideLoyaltyWelcome} />
      {screen.smsVerificationModal && <SmsStep {...screen} />}
    </Page>
  );
};
