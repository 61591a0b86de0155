import { notificationsState, notifications as shared } from '@/framework/containers/notifications';
import { NotificationsActions, type PermissionsForm } from '@/framework/containers/notifications/actions';
import { NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { CODE_WANTED } from '@/framework/containers/shared/smsCode';
import { container } from '@/framework/core/container/container';
import { action } from '@/framework/core/store/types';

class Action extends NotificationsActions {
  showSmsVerification = () => action('SHOW_SMS_VERIFICATION');
  hideSmsVerification = () => action('HIDE_SMS_VERIFICATION');
  resetSuccessState = () => action('RESET_UPDATE_SETTINGS_SUCCESS');

  override setProfile = (choices: PermissionsForm) =>
    this.save(choices, {
      mayWantCode: true,
      fulfilled: (data, status) =>
        status === CODE_WANTED
          ? this.showSmsVerification()
          : [this.hideSmsVerification(), this.comminucationChoices(choices), action('UPDATE_SETTINGS_SUCCESS', { data })],
    });
}

/** This shop has a new permission confirmed by an SMS code. */
export const notifications = container({
  ...shared,
  state: { ...notificationsState, isUpdateSuccessful: false, smsVerificationVisible: false },
  actions: Action,
  steps: {
    ...shared.steps,
    SHOW_SMS_VERIFICATION: { set: { pending: false, smsVerificationVisible: true } },
    HIDE_SMS_VERIFICATION: { set: { pending: false, smsVerificationVisible: false } },
    UPDATE_SETTINGS_SUCCESS: {
      set: ({ data }) => ({ pending: false, error: NO_ERROR, profile: data, isUpdateSuccessful: true }),
    },
    RESET_UPDATE_SETTINGS_SUCCESS: { set: { isUpdateSuccessful: false } },
  },
});
