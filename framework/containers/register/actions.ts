import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { refusal } from '@/framework/containers/shared/ContainerError';
import { isOutcomeUnknown } from '@/framework/containers/shared/failures';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { refuseForm } from '@/framework/containers/shared/refuseForm';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { CODE_WANTED } from '@/framework/containers/shared/smsCode';
import { prepareFormData } from '@/framework/core/formatting';
import type { RequestDescription } from '@/framework/core/http/request';
import { action, type Deferred } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import type { SignUpForm } from './records';

const ACCOUNT_CREATED = 201;

export class RegisterActions extends ContainerActions {
  rejected = (error: unknown) => action('SET_REGISTER_REJECTED', { error });
  showSmsVerificationForm = () => action('REGISTER_SMS_VERIFICATION_FORM_SHOW');
  hideSmsVerificationForm = () => action('REGISTER_SMS_VERIFICATION_FORM_HIDE');

  register = (form: SignUpForm, validation?: ValidationResult, hasSmsStep = false) =>
    this.signUp(form, { data: prepareFormData(this.fieldsToSend(form)), headers: this.formHeaders }, validation, hasSmsStep);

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
  getCurrentUser = (form: SignUpForm) =>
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
      rejected: (failure) => this.logIn(form, failure),
    });

  protected fieldsToSend(form: SignUpForm): SignUpForm {
    return form;
  }

  protected signUp(
    form: SignUpForm,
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
          : [hasSmsStep && status === ACCOUNT_CREATED && this.hideSmsVerificationForm(), this.getCurrentUser(form)],
      rejected: (failure) => {
        // The response to the code may be lost, and a second try, which the phone makes by itself too, finds the address taken.
        // It was free when the shop sent the code.
        const mayHaveAccount = form.code && (isOutcomeUnknown(failure) || failure.response?.data?.email);
        return mayHaveAccount ? this.logIn(form, refusal(failure)) : this.rejected(refusal(failure));
      },
    });
  }

  /** Signs in to the account that the shop may have created. */
  private logIn({ email, password }: SignUpForm, error: unknown): Deferred<Promise<void>> {
    return async (dispatch, getState, actionGetter) => {
      await dispatch(actionGetter('auth.login', email, password));
      if (!getState().auth.auth.user) return void dispatch(this.rejected(error));
      dispatch(this.hideSmsVerificationForm());
      dispatch(action('REGISTER_COMPLETED'));
    };
  }
}
