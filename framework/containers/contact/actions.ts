import { FormActions } from '@/framework/containers/shared/FormActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { action } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import type { ContactForm } from './records';

export class ContactActions extends FormActions {
  fetchContactSubjects = () =>
    requestSteps({
      request: () => this.request({ url: this.$urls.CONTACT_US_SUBJECTS }),
      fulfilled: (data) => action('FETCH_CONTACT_SUBJECTS', { data }),
      rejected: (error) => action('FETCH_CONTACT_REJECTED', { error }),
    });

  setContactForm = (form: ContactForm, validation?: ValidationResult) =>
    this.postForm({
      url: this.$urls.CONTACT_US,
      form,
      validation,
      pending: 'CONTACT_PENDING',
      fulfilled: (reponse) => action('CONTACT_FULFILLED', { reponse }),
      rejected: 'FETCH_CONTACT_REJECTED',
    });
}
