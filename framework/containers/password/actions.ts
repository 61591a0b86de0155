import { FormActions } from '@/framework/containers/shared/FormActions';
import { isOutcomeUnknown } from '@/framework/containers/shared/failures';
import { type Failure, readable } from '@/framework/core/http/request';
import { storeState } from '@/framework/core/store/hooks';
import { action } from '@/framework/core/store/types';
import { Validation } from '@/framework/core/validation';

export type PasswordForm = Record<'old_password' | 'new_password1' | 'new_password2', string>;

export class PasswordActions extends FormActions {
  /**
   * The new password may hold although the shop refuses the old one: the response to an earlier change was lost, or the phone
   * has sent this one twice by itself. Once the shop has denied it, whoever only mistypes the old one collects no failed sign-ins.
   */
  private mayHoldAlready = true;

  /** For a form that opens. */
  initialState = () => {
    this.mayHoldAlready = true;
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
      wasDone: (failure) => this.holdsAlready(new_password1, failure),
      personal: true,
    });

  /** Whether the new password signs in, in spite of this failure. */
  private async holdsAlready(password: string, failure: Failure) {
    const isLost = isOutcomeUnknown(failure);
    if (!isLost && !(this.mayHoldAlready && failure.response?.data?.old_password)) return false;
    const { user } = storeState().auth.auth;
    const { BASE_URL, LOGIN } = this.$urls;
    const headers = { referer: `${BASE_URL}login/?next=/` };
    const data = { username: user ? user.email : '', password };
    try {
      return readable(await this.request({ method: 'POST', url: LOGIN, data, headers })).status === 200;
    } catch (refusal) {
      // The shop may still be at work on a change whose response was lost.
      this.mayHoldAlready = isLost || isOutcomeUnknown(refusal as Failure);
      return false;
    }
  }
}
