import { addQuery } from '@/framework/containers/shared/addresses';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { requireRecord } from '@/framework/containers/shared/requireField';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { newest } from '@/framework/core/newest';
import { action } from '@/framework/core/store/types';

export class CombineDetailActions extends ContainerActions {
  private readonly newestSet = newest();

  /** A failure is told in a snack bar if the screen shows the set already. */
  getInitialProduct = (url: string, screenKey: string, isShown = false) =>
    requestSteps({
      only: this.newestSet,
      pending: action('FETCH_COMBINE_DETAIL_PENDING'),
      request: async () => requireRecord(await this.request({ url: addQuery(url, 'format=json') }), 'product'),
      fulfilled: (data) => action('FETCH_COMBINE_DETAIL_FULFILLED', { data, screenKey }),
      rejected: (error) => [action('FETCH_COMBINE_DETAIL_REJECTED', { error }), isShown && openFailureSnackBar()],
    });
}
