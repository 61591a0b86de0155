import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { refusal } from '@/framework/containers/shared/ContainerError';
import { shopWords } from '@/framework/containers/shared/failures';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { action } from '@/framework/core/store/types';

export class AccountSettingsActions extends ContainerActions {
  resetUserAnonymization = () => action('RESET_USER_ANONYMIZATION');

  anonymizeUser = () =>
    requestSteps({
      pending: action('ANONYMIZE_USER_PENDING'),
      request: () => this.request({ method: 'PATCH', url: this.$urls.ANONYMIZE_USER, headers: { referer: this.$urls.BASE_URL } }),
      receipt: true,
      fulfilled: (response) => action('ANONYMIZE_USER_FULFILLED', { response }),
      rejected: (failure) => [
        action('ANONYMIZE_USER_REJECTED', { error: refusal(failure) }),
        openFailureSnackBar(shopWords(failure)),
      ],
      personal: true,
    });
}
