import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Consent } from '@/framework/screens/shared/Consent';
import { CheckBox } from '@/framework/ui/components';
import { Text, View } from '@/framework/ui/kit';
import type { SignUpScreen } from './useSignUp';

type Props = Pick<SignUpScreen, 'form' | 'loyaltyAgreementAccepted' | 'setLoyaltyAgreementAccepted' | 'loyaltyValidation'>;

const agreementProps = (agreement: string, title: Translation, link: Translation, after: Translation) => ({
  sentence: [{ words: link, agreement }, { words: after }],
  title,
  viewerSheet: 'signUp.signUpModal' as const,
  validationClassName: 'components.input.inputValidationText' as const,
});

const Gap = () => <View className="signUp.gridElements.agreementsMargin" />;

/** What the shop may send to a new member, and what the member agrees to. */
export const SignUpConsents = ({ form, loyaltyAgreementAccepted, setLoyaltyAgreementAccepted, loyaltyValidation }: Props) => {
  const { signUp } = texts();
  const { MEMBERSHIP, KVKK, LOYALTY } = signUp.AGREEMENT_TITLES;
  const { confirm, attributes } = form.values;

  const renderPermission = (field: 'email_allowed' | 'sms_allowed', label: Translation) => (
    <CheckBox
      label={label}
      value={form.values[field]}
      onStatusChange={(isAllowed) => form.set(field, isAllowed)}
      content={() => (
        <View className="forms.checkBox.labelContainer">
          <Text className="forms.checkBox.labelText">{label}</Text>
        </View>
      )}
    />
  );

  return (
    <View className="custom.spacing.mt10">
      {renderPermission('email_allowed', signUp.EMAIL_CONFIRM_TEXT)}
      <Gap />
      {renderPermission('sms_allowed', signUp.SMS_CONFIRM_TEXT)}
      <Gap />
      <Consent
        {...agreementProps('kvkk_mobile_membership', MEMBERSHIP, signUp.MEMBERSHIP_AGREEMENT_1, signUp.MEMBERSHIP_AGREEMENT_2)}
        value={confirm}
        onStatusChange={(isGiven) => form.set('confirm', isGiven)}
        validation={form.messages('confirm')}
      />
      <Gap />
      <Consent
        {...agreementProps('kvkk_mobile_gdpr', KVKK, signUp.KVKK_AGREEMENT_1, signUp.KVKK_AGREEMENT_2)}
        value={attributes.kvkk_confirm}
        onStatusChange={(kvkk_confirm) => form.set('attributes', { ...attributes, kvkk_confirm })}
        validation={form.messages('confirm')}
      />
      {attributes.club && (
        <>
          <Gap />
          <Consent
            {...agreementProps('kvkk_loyalty_membership', LOYALTY, signUp.LOYALTY_AGREEMENT_1, signUp.LOYALTY_AGREEMENT_2)}
            value={loyaltyAgreementAccepted}
            onStatusChange={setLoyaltyAgreementAccepted}
            validation={[loyaltyValidation]}
          />
        </>
      )}
    </View>
  );
};
