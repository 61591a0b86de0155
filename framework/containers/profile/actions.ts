import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { refusal } from '@/framework/containers/shared/ContainerError';
import { refuseForm } from '@/framework/containers/shared/refuseForm';
import { type Next, requestSteps } from '@/framework/containers/shared/requestSteps';
import { CODE_WANTED } from '@/framework/containers/shared/smsCode';
import { prepareFormData } from '@/framework/core/formatting';
import { action } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import { loadProfile, noteSave } from './loadProfile';
import type { ProfileForm } from './records';

export class ProfileActions extends ContainerActions {
  rejected = (error: unknown) => action('PROFILE_REJECTED', { error });
  resetProfile = () => action('RESET_PROFILE');
  showSmsVerificationForm = () => action('PROFILE_SMS_VERIFICATION_FORM_SHOW');
  hideSmsVerificationForm = () => action('PROFILE_SMS_VERIFICATION_FORM_HIDE');

  fetchProfile = () =>
    loadProfile({
      pending: action('PROFILE_PENDING'),
      request: () => this.request({ url: this.$urls.PROFILE, headers: this.formHeaders }),
      rejected: this.rejected,
    });

  setProfileForm = (form: ProfileForm, validation?: ValidationResult, hasSmsStep = false) =>
    this.save(prepareFormData(form), validation, hasSmsStep, (data) => [
      action('SET_PROFILE', { data }),
      (dispatch, _getState, actionGetter) => dispatch(actionGetter('auth.getCurrentUser')),
    ]);

  resendSms = (form: ProfileForm) =>
    requestSteps({
      request: () => this.patch(prepareFormData({ ...form, resend: true })),
      receipt: true,
      fulfilled: () => [],
      rejected: (failure) => this.rejected(refusal(failure)),
      personal: true,
    });

  protected save(data: object, validation: ValidationResult | undefined, hasSmsStep: boolean, saved: (body: unknown) => Next[]) {
    if (validation) return refuseForm('PROFILE_REJECTED', validation);
    return requestSteps({
      pending: action('PROFILE_PENDING'),
      request: () => this.patch(data),
      mayWantCode: hasSmsStep,
      fulfilled: (body, status) =>
        hasSmsStep && status === CODE_WANTED
          ? this.showSmsVerificationForm()
          : [hasSmsStep && this.hideSmsVerificationForm(), ...saved(body)],
      rejected: (failure) => this.rejected(refusal(failure)),
      personal: true,
    });
  }

  private patch(data: object) {
    return this.request({ method: 'PATCH', url: this.$urls.PROFILE, data, headers: this.formHeaders }).then(noteSave);
  }
}
