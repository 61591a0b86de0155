import { prepareFormData } from '@/framework/core/formatting';
import { type ActionType, action } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import { ContainerActions } from './ContainerActions';
import { refusal } from './ContainerError';
import { refuseForm } from './refuseForm';
import { type RequestSteps, requestSteps } from './requestSteps';

interface FormPost extends Pick<RequestSteps, 'fulfilled' | 'wasDone' | 'personal'> {
  url: string;
  form: object;
  /** What the form's own check found. Nothing is sent then. */
  validation: ValidationResult | undefined;
  pending: ActionType;
  rejected: ActionType;
}

/** For a container that posts a form as the shop's own pages do. What was typed goes to the shop and into no action. */
export class FormActions extends ContainerActions {
  protected postForm({ url, form, validation, pending, rejected, ...steps }: FormPost) {
    if (validation) return refuseForm(rejected, validation);
    return requestSteps({
      ...steps,
      pending: action(pending),
      request: () => this.request({ method: 'POST', url, data: prepareFormData(form), headers: this.formHeaders }),
      receipt: true,
      rejected: (failure) => action(rejected, { error: refusal(failure) }),
    });
  }
}
