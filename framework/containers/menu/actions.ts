import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { newest } from '@/framework/core/newest';
import { action } from '@/framework/core/store/types';
import type { CategoryImpression } from './records';

export class MenuActions extends ContainerActions {
  private readonly newestMenu = newest();

  categoryImpression = (data: CategoryImpression) => action('CATEGORY_IMPRESSION', { data });

  fetchMenu = () =>
    requestSteps({
      // After a change of language, an earlier response would bring the old words back.
      only: this.newestMenu,
      pending: action('FETCH_MENU_PENDING'),
      request: () => this.request({ url: this.$urls.CATEGORY }),
      fulfilled: (data) => action('FETCH_MENU_FULLFILLED', { data }),
      rejected: (error) => action('FETCH_MENU_REJECTED', { error }),
    });
}
