import { FormActions } from '@/framework/containers/shared/FormActions';
import { action } from '@/framework/core/store/types';
import { Validation } from '@/framework/core/validation';

export type EmailForm = Record<'email' | 'repeat_email' | 'password', string>;

export class EmailActions extends FormActions {
  initialState = () => action('EMAIL_INITIAL_STATE');

  sendEmailForm = ({ email, repeat_email, password }: EmailForm) =>
    this.postForm({
      url: this.$urls.EMAIL_CHANGE,
      form: { email, repeat_email, password },
      validation: Validation.validate({ email, repeatEmail: repeat_email, password }),
      pending: 'SEND_EMAIL_FORM_PENDING',
      fulfilled: (response) => action('SEND_EMAIL_FORM', { response }),
      rejected: 'SEND_EMAIL_FORM_REJECTED',
      personal: true,
    });
}
