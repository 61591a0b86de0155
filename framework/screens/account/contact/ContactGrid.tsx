import { texts } from '@/framework/core/locale/language';
import { emailField } from '@/framework/screens/shared/emailField';
import { Page } from '@/framework/screens/shared/Page';
import { PhoneField, PLAIN_DIGITS_IN_ENGLISH } from '@/framework/screens/shared/PhoneField';
import { Agreements, Input, RenderBoldText, Success } from '@/framework/ui/components';
import { Button, CheckBox, Content, View } from '@/framework/ui/kit';
import { ContactUsStatic } from './ContactUsStatic';
import { PickerForm } from './PickerForm';
import type { ContactScreen } from './useContact';

const SHEET = 'contact.gridElements';
/** The fields have no labels; this `Input` keeps their placeholders readable, and the phone field is built on it. */
const PLAIN_LOOK = {
  className: 'forms.input.regular',
  invalidContainerClassName: 'forms.input.regular',
  validationClassName: 'forms.input.inputValidationText',
} as const;

const PrivacyConsent = ({ form }: Pick<ContactScreen, 'form'>) => {
  const title = texts().signUp.AGREEMENT_TITLES.KVKK;
  return (
    <CheckBox
      value={form.values.confirm}
      onStatusChange={(isGiven) => form.set('confirm', isGiven)}
      validation={form.messages('confirm')}
      label={title}
      content={(openModal) => (
        <View className="forms.checkBox.labelContainer">
          <RenderBoldText
            text={texts().contact.KVKK_PRIVACY_CONFIRM}
            clickableText={openModal}
            defaultTextStyle={`${SHEET}.defaultTextStyle`}
            boldTextStyle={`${SHEET}.boldTextStyle`}
          />
        </View>
      )}
      modalTitle={title}
      modalContent={() => <Agreements agreement="kvkk_mobile_contact" title={title} />}
    />
  );
};

const Form = (screen: ContactScreen) => {
  const { form, mustSignIn } = screen;
  const { PLACEHOLDERS, SUBMIT } = texts().contact;
  return (
    <View className={`${SHEET}.contactFormContainer`}>
      <Input {...PLAIN_LOOK} placeholder={PLACEHOLDERS.FIRST_NAME} autoComplete="given-name" {...form.field('first_name')} />
      <Input {...PLAIN_LOOK} placeholder={PLACEHOLDERS.LAST_NAME} autoComplete="family-name" {...form.field('last_name')} />
      <Input {...PLAIN_LOOK} placeholder={PLACEHOLDERS.EMAIL} {...emailField} {...form.field('email')} />
      <PhoneField
        {...PLAIN_LOOK}
        placeholder={PLACEHOLDERS.PHONE}
        maskOptions={PLAIN_DIGITS_IN_ENGLISH}
        {...form.field('phone')}
      />
      <PickerForm {...screen} />
      <Input
        {...PLAIN_LOOK}
        multiline
        className="forms.input.multiLine"
        invalidContainerClassName="forms.input.multiLine"
        placeholder={PLACEHOLDERS.MESSAGE}
        {...form.field('message')}
      />
      <PrivacyConsent form={form} />
      <Button text={SUBMIT} className={['forms.button.regular', 'custom.spacing.mt20']} disabled={mustSignIn} {...form.button} />
    </View>
  );
};

export const ContactGrid = (screen: ContactScreen) => {
  const { pending, isSuccess } = screen;
  const { SUCCESS_TEXT, SUCCESS_BUTTON_TEXT } = texts().contact;
  return (
    <Page className={`${SHEET}.container`} pending={pending}>
      {!pending && (
        <Content className={`${SHEET}.content`}>
          <Success condition={isSuccess} successTitle={SUCCESS_TEXT} buttonText={SUCCESS_BUTTON_TEXT} />
          {!isSuccess && (
            <View>
              <Form {...screen} />
              <ContactUsStatic />
            </View>
          )}
        </Content>
      )}
    </Page>
  );
};
