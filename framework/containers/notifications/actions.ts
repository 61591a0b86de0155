import { loadProfile, noteSave } from '@/framework/containers/profile/loadProfile';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { type RequestSteps, requestSteps } from '@/framework/containers/shared/requestSteps';
import { prepareFormData } from '@/framework/core/formatting';
import { action } from '@/framework/core/store/types';

export interface PermissionsForm {
  sms_allowed: boolean;
  email_allowed: boolean;
  /** The SMS code, when the choices are sent the second time. */
  code?: string;
}

export class NotificationsActions extends ContainerActions {
  rejected = (error: unknown) => action('FETCH_NOTIFICATIONS_REJECTED', { error });

  /** This is for analytics, which must not learn the code. */
  comminucationChoices = ({ sms_allowed, email_allowed }: PermissionsForm) =>
    action('COMMINUCATION_CHOICES', { data: { sms_allowed, email_allowed } });

  fetchProfile = () =>
    loadProfile({
      pending: action('FETCH_NOTIFICATIONS_PENDING'),
      request: () => this.request({ url: this.$urls.PROFILE }),
      rejected: this.rejected,
    });

  setProfile = (choices: PermissionsForm) =>
    this.save(choices, { fulfilled: (data) => [this.comminucationChoices(choices), action('FETCH_PROFILE', { data })] });

  protected save(choices: PermissionsForm, steps: Pick<RequestSteps, 'fulfilled' | 'mayWantCode'>) {
    const data = prepareFormData(choices);
    return requestSteps({
      pending: action('FETCH_NOTIFICATIONS_PENDING'),
      request: () => this.request({ method: 'PATCH', url: this.$urls.PROFILE, data, headers: this.formHeaders }).then(noteSave),
      ...steps,
      rejected: this.rejected,
      personal: true,
    });
  }
}
