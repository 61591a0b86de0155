import { FormActions } from '@/framework/containers/shared/FormActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { newest } from '@/framework/core/newest';
import { action } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import type { ContactForm } from './records';

export class ContactActions extends FormActions {
  private readonly subjectLoads = newest();

  fetchContactSubjects = () =>
    requestSteps({
      request: () => this.request({ url: this.$urls.CONTACT_US_SUBJECTS }),
      fulfilled: (data) => action('FETCH_CONTACT_SUBJECTS', { data }),
      rejected: (error) => action('FETCH_CONTACT_REJECTED', { error }),
      only: this.subjectLoads,
    });

  setContactForm = (form: ContactForm, validation?: ValidationResult) => {
    // Subjects that came after the send would take its success off the screen.
    if (!validation) this.subjectLoads();
    return this.postForm({
      url: this.$urls.CONTACT_US,
      form,
      validation,
      pending: 'CONTACT_PENDING',
      fulfilled: (reponse) => action('CONTACT_FULFILLED', { reponse }),
      rejected: 'FETCH_CONTACT_REJECTED',
    });
  };
}
