import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { requireList } from '@/framework/containers/shared/requireField';
import { type Failure, readable, type ShopResponse } from '@/framework/core/http/request';
import { newest } from '@/framework/core/newest';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { action, type Deferred } from '@/framework/core/store/types';
import { DEFAULT_GROUP, lacksContent, type WidgetElement, type WidgetList, withContent, withoutEmptyElements } from './records';

export class WidgetsActions extends ContainerActions {
  private readonly pageSize = ServiceContainer.get('themeConfig').homePage.INITIAL_WIDGET_RENDER;
  private readonly newestList = newest();
  private readonly loading = new WeakSet<WidgetElement>();
  private readonly failed = new WeakSet<WidgetElement>();

  pending = () => action('FETCH_WIDGETS_PENDING');
  fulfilled = (list: WidgetList) => action('FETCH_WIDGETS_FULFILLED', { data: list });
  rejected = (error: unknown, isLoading = false) => action('FETCH_WIDGETS_REJECTED', { error, isLoading });
  promotionView = (data: object) => action('PROMOTION_VIEW', { data });
  promotionImpression = (data: object) => action('PROMOTION_IMPRESSION', { data });

  /** The list of widgets, with the content of the first ones whatever their group. */
  fetchWidgets =
    (slug?: string): Deferred<Promise<boolean>> =>
    (dispatch) => {
      const isNewest = this.newestList();
      return dispatch(
        requestSteps({
          only: () => isNewest,
          pending: this.pending(),
          request: async () => {
            const response = requireList(await this.fetchWidget(slug || this.$urls.WIDGETS), 'attributes.element');
            const list = withoutEmptyElements(response.data);
            const first = list.attributes.element.filter(({ value }) => value?.widget_type !== '').slice(0, this.pageSize);
            const page = first.filter(({ value }) => lacksContent(value));
            const contents = await this.fetchContents(page, (failure) => isNewest() && dispatch(this.rejected(failure, true)));
            return { ...response, data: withContent(list, contents) };
          },
          fulfilled: this.fulfilled,
          rejected: (failure) => this.rejected(failure),
        }),
      );
    };

  /** The content of a group's next widgets. Gives `false` when nothing was left, all had failed before, or the connection is down. */
  fetchInfinityWidgets =
    (groupKey: string | number): Deferred<Promise<boolean>> =>
    async (dispatch, getState) => {
      const held = () => getState().widgets.groupedWidgets;
      const page = this.nextPage(held(), groupKey);
      if (!page.length) return false;
      const hasUntried = page.some((element) => !this.failed.has(element));
      // Elements without content keep their identity while other pages arrive; a new list has none of them.
      const isCurrent = () => page.some((element) => held()?.attributes.element.includes(element));

      dispatch(this.pending());
      const contents = await this.fetchContents(page, (failure) => isCurrent() && dispatch(this.rejected(failure, true)));
      const list = held();
      if (!list || !isCurrent()) return false;
      dispatch(this.fulfilled(withContent(list, contents)));
      return hasUntried && page.some((element) => contents.has(element) || this.failed.has(element));
    };

  /** Those that failed come last, so that they never hold up the rest of the page. */
  private nextPage(list: WidgetList | undefined, groupKey: string | number) {
    return (list?.attributes.element ?? [])
      .filter(({ value }) => String(value?.widget_id ?? DEFAULT_GROUP) === String(groupKey) && lacksContent(value))
      .filter((element) => !this.loading.has(element))
      .sort((one, other) => Number(this.failed.has(one)) - Number(this.failed.has(other)))
      .slice(0, this.pageSize);
  }

  /** Asks for all at once. One that fails is left out, and the others go on. */
  private async fetchContents(page: WidgetElement[], onFailure: (failure: unknown) => void) {
    const contents = new Map<WidgetElement, ShopResponse>();
    let isShopReached = false;
    const fetchContent = async (element: WidgetElement) => {
      try {
        contents.set(element, await this.fetchWidget(element.value?.widget_slug ?? ''));
      } catch (failure) {
        isShopReached ||= Boolean((failure as Failure).response);
        onFailure(failure);
      }
    };
    for (const element of page) this.loading.add(element);
    await Promise.all(page.map(fetchContent));
    for (const element of page) {
      this.loading.delete(element);
      // A dead connection says nothing about a widget: it keeps its turn, and the page still fills from the top.
      if (!contents.has(element) && (isShopReached || contents.size > 0)) this.failed.add(element);
    }
    return contents;
  }

  private async fetchWidget(slug: string) {
    return readable(await this.request({ url: this.$urls.WIDGETS_BASE + slug }));
  }
}
