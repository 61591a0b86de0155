import { useLayoutEffect } from 'react';
import type { SignUpForm } from '@/framework/containers/register/records';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useForm } from '@/framework/screens/shared/useForm';
import { useResendCountdown } from '@/framework/screens/shared/useResendCountdown';
import { splitName } from './splitName';

const EMPTY_FORM: SignUpForm = {
  full_name: '',
  first_name: '',
  last_name: '',
  email: '',
  password: '',
  phone: '',
  confirm: false,
  sms_allowed: false,
  email_allowed: false,
  attributes: { club: true, kvkk_confirm: false },
  date_of_birth: undefined,
};

const formValidation = {
  first_name: 'first_name',
  last_name: 'last_name',
  email: 'email',
  phone: 'phone',
  confirm: 'confirm',
  password: 'password_sign_up',
};
const clubValidation = { date_of_birth: 'date_of_birth' };
const smsValidation = { code: 'code' };

/** A phone's keyboard puts a blank behind the name or address that it suggests. */
const tidy = (values: SignUpForm) => ({ ...values, ...splitName(values.full_name.trim()), email: values.email.trim() });

/** The sign-up form. When the shop asks for an SMS code, the same form is sent again with it. */
export const useSignUpForm = () => {
  const { register, resendSms, hideSmsVerificationForm } = actionsOf('register');
  const { HAS_RESEND_SMS: hasResendSms, HAS_SMS_VERIFICATION_FOR_REGISTER: hasSmsVerificationForRegister } =
    ServiceContainer.get('themeConfig').appSettings;
  const { pending, error, wantsCode, isSignedIn } = useFields(({ register, auth }) => ({
    pending: register.pending,
    error: register.error,
    wantsCode: register.smsVerificationModal,
    isSignedIn: Boolean(auth.auth.user),
  }));
  const { seconds, restart } = useResendCountdown(wantsCode && hasResendSms);

  // The code step of an earlier visit belongs to a form that is gone.
  useLayoutEffect(() => void hideSmsVerificationForm(), [hideSmsVerificationForm]);

  const hasFailed = Object.keys(error).length > 0;
  const form = useForm({
    initial: EMPTY_FORM,
    rules: ({ attributes }) => ({
      ...formValidation,
      ...(attributes.club && clubValidation),
      ...(wantsCode && smsValidation),
    }),
    error,
    isDone: pending || isSignedIn || (wantsCode && !hasFailed),
    prepare: tidy,
    submit: (values, validation) => register(values, validation, hasSmsVerificationForRegister),
  });

  const smsStep = {
    hasResendSms,
    seconds,
    validation: { code: form.allMessages() },
    apiError: { detail: error.apiError?.detail },
    getFormValue: () => form.values.phone,
    handleOnSmsFormChange: form.set,
    handleRegisterWithSmsForm: form.send,
    resendSms: () => {
      restart();
      void resendSms(tidy({ ...form.values, code: undefined }));
    },
    hideSmsModal: () => {
      hideSmsVerificationForm();
      form.set('code', undefined);
      form.hideMessages();
    },
  };

  return { form, pending, smsStep: wantsCode ? smsStep : undefined };
};
