import { addQuery } from '@/framework/containers/shared/addresses';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { newest } from '@/framework/containers/shared/newest';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { requireRecord } from '@/framework/containers/shared/requireField';
import { action } from '@/framework/core/store/types';

export class CombineDetailActions extends ContainerActions {
  private readonly newestSet = newest();

  getInitialProduct = (url: string, screenKey: string) =>
    requestSteps({
      only: this.newestSet,
      pending: action('FETCH_COMBINE_DETAIL_PENDING'),
      request: async () => requireRecord(await this.request({ url: addQuery(url, 'format=json') }), 'product'),
      fulfilled: (data) => action('FETCH_COMBINE_DETAIL_FULFILLED', { data, screenKey }),
      rejected: (error) => action('FETCH_COMBINE_DETAIL_REJECTED', { error }),
    });
}
