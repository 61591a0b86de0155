import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { action } from '@/framework/core/store/types';
import type { CategoryImpression } from './records';

export class MenuActions extends ContainerActions {
  categoryImpression = (data: CategoryImpression) => action('CATEGORY_IMPRESSION', { data });

  fetchMenu = () =>
    requestSteps({
      pending: action('FETCH_MENU_PENDING'),
      request: () => this.request({ url: this.$urls.CATEGORY }),
      fulfilled: (data) => action('FETCH_MENU_FULLFILLED', { data }),
      rejected: (error) => action('FETCH_MENU_REJECTED', { error }),
    });
}
