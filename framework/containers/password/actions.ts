import { FormActions } from '@/framework/containers/shared/FormActions';
import { isOutcomeUnknown } from '@/framework/containers/shared/failures';
import { type Failure, readable } from '@/framework/core/http/request';
import { storeState } from '@/framework/core/store/hooks';
import { action } from '@/framework/core/store/types';
import { Validation } from '@/framework/core/validation';

export type PasswordForm = Record<'old_password' | 'new_password1' | 'new_password2', string>;

export class PasswordActions extends FormActions {
  /** The response to a change was lost: the new password may hold already, and the shop would then refuse the old one. */
  private isOutcomeOpen = false;

  /** For a form that opens. */
  initialState = () => {
    this.isOutcomeOpen = false;
    return action('PASSWORD_INITIAL_STATE');
  };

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

  protected override async post(url: string, form: PasswordForm) {
    try {
      return await super.post(url, form);
    } catch (failure) {
      this.isOutcomeOpen ||= isOutcomeUnknown(failure as Failure);
      if (this.isOutcomeOpen && (await this.canSignIn(form.new_password1))) return { status: 200, headers: {}, data: {}, url };
      throw failure;
    }
  }

  private canSignIn(password: string) {
    const { user } = storeState().auth.auth;
    const { BASE_URL, LOGIN } = this.$urls;
    const headers = { referer: `${BASE_URL}login/?next=/` };
    return this.request({ method: 'POST', url: LOGIN, data: { username: user ? user.email : '', password }, headers })
      .then((response) => readable(response).status === 200)
      .catch(() => false);
  }
}
