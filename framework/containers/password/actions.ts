import { FormActions } from '@/framework/containers/shared/FormActions';
import { action } from '@/framework/core/store/types';
import { Validation } from '@/framework/core/validation';

export type PasswordForm = Record<'old_password' | 'new_password1' | 'new_password2', string>;

export class PasswordActions extends FormActions {
  initialState = () => action('PASSWORD_INITIAL_STATE');

  sendPasswordForm = ({ old_password, new_password1, new_password2 }: PasswordForm) =>
    this.postForm({
      url: this.$urls.PASSWORD_CHANGE,
      form: { old_password, new_password1, new_password2 },
      validation: Validation.validate({ password: old_password, newPassword: new_password1, confirmPassword: new_password2 }),
      pending: 'SEND_PASSWORD_FORM_PENDING',
      fulfilled: (response) => action('SEND_PASSWORD_FORM', { response }),
      rejected: 'SEND_PASSWORD_FORM_REJECTED',
      personal: true,
    });
}
