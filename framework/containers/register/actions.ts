import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { refusal } from '@/framework/containers/shared/ContainerError';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { refuseForm } from '@/framework/containers/shared/refuseForm';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { CODE_WANTED } from '@/framework/containers/shared/smsCode';
import { prepareFormData } from '@/framework/core/formatting';
import type { RequestDescription } from '@/framework/core/http/request';
import { action } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import type { SignUpForm } from './records';

const ACCOUNT_CREATED = 201;

export class RegisterActions extends ContainerActions {
  rejected = (error: unknown) => action('SET_REGISTER_REJECTED', { error });
  showSmsVerificationForm = () => action('REGISTER_SMS_VERIFICATION_FORM_SHOW');
  hideSmsVerificationForm = () => action('REGISTER_SMS_VERIFICATION_FORM_HIDE');

  register = (form: SignUpForm, validation?: ValidationResult, hasSmsStep = false) =>
    this.signUp({ data: prepareFormData(this.fieldsToSend(form)), headers: this.formHeaders }, validation, hasSmsStep);

  resendSms = (form: SignUpForm) => {
    const { BASE_URL, REGISTER } = this.$urls;
    const headers = { referer: BASE_URL + REGISTER };
    return requestSteps({
      request: () => this.request({ method: 'POST', url: REGISTER, data: { ...this.fieldsToSend(form), resend: true }, headers }),
      receipt: true,
      fulfilled: () => [],
      rejected: (failure) => this.rejected(refusal(failure)),
    });
  };

  /** The shop has signed the new shopper in; this tells the rest of the app. */
  getCurrentUser = () =>
    requestSteps({
      pending: [inBackground('auth.dropCurrentUserRequest'), action('REGISTER_PENDING')],
      request: () => this.request({ url: this.$urls.CURRENT_USER }),
      fulfilled: (body) => [
        (dispatch, _getState, actionGetter) => dispatch(actionGetter('auth.currentUserFulfilledLogin', body)),
        inBackground('auth.getCsrf'),
        inBackground('profile.fetchProfile'),
        inBackground('auth.loginSuccess'),
        inBackground('auth.loginSuccessFulfilled'),
        action('REGISTER_COMPLETED'),
      ],
      rejected: this.rejected,
    });

  protected fieldsToSend(form: SignUpForm): SignUpForm {
    return form;
  }

  protected signUp(
    body: Pick<RequestDescription, 'data' | 'headers'>,
    validation: ValidationResult | undefined,
    hasSmsStep: boolean,
  ) {
    if (validation) return refuseForm('SET_REGISTER_REJECTED', validation);
    return requestSteps({
      pending: action('REGISTER_PENDING'),
      request: () => this.request({ method: 'POST', url: this.$urls.REGISTER, ...body }),
      receipt: true,
      fulfilled: (_body, status) =>
        hasSmsStep && status === CODE_WANTED
          ? this.showSmsVerificationForm()
          : [hasSmsStep && status === ACCOUNT_CREATED && this.hideSmsVerificationForm(), this.getCurrentUser()],
      rejected: (failure) => this.rejected(refusal(failure)),
    });
  }
}
