import { pathSegment } from '@/framework/containers/shared/addresses';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import type { RequestDescription } from '@/framework/core/http/request';
import { newest } from '@/framework/core/newest';
import { action, type Deferred } from '@/framework/core/store/types';
import type { Collection } from './records';

type Change = `${'ADD' | 'UPDATE' | 'DELETE' | 'ADD_PRODUCT_TO' | 'REMOVE_PRODUCT_FROM'}_COLLECTION`;
type CollectionForm = Pick<Collection, 'name' | 'status'>;

const entryOf = (list: string, pk: number) => `${list}${pathSegment(pk)}/`;

export class CollectionDetailActions extends ContainerActions {
  private readonly headers = { referer: this.$urls.BASE_URL };
  private readonly loads = newest();

  resetCollection = () => action('RESET_COLLECTION');
  resetAddCollectionSuccess = () => action('RESET_ADD_COLLECTION_SUCCESS');
  resetUpdateCollectionSuccess = () => action('RESET_UPDATE_COLLECTION_SUCCESS');
  resetDeleteCollectionSuccess = () => action('RESET_DELETE_COLLECTION_SUCCESS');
  resetAddProductToCollectionSuccess = () => action('RESET_ADD_PRODUCT_TO_COLLECTION_SUCCESS');
  resetRemoveProductFromCollectionSuccess = () => action('RESET_REMOVE_PRODUCT_FROM_COLLECTION_SUCCESS');

  fetchCollection = (key: string | number) => this.load(this.$urls.COLLECTIONS + pathSegment(key));
  fetchPublicCollection = (slug: string) => this.load(this.$urls.COLLECTION + pathSegment(slug));

  addCollection = (data: CollectionForm) => this.change('ADD_COLLECTION', { method: 'POST', url: this.$urls.COLLECTIONS, data });

  updateCollection = (pk: number, data: Partial<CollectionForm>) =>
    this.change('UPDATE_COLLECTION', { method: 'PATCH', url: entryOf(this.$urls.COLLECTIONS, pk), data });

  deleteCollection = ({ pk }: { pk: number }) =>
    this.change('DELETE_COLLECTION', { method: 'DELETE', url: entryOf(this.$urls.COLLECTIONS, pk) });

  addProductToCollection = (product: { pk: number }, collection: { pk: number }) =>
    this.change('ADD_PRODUCT_TO_COLLECTION', {
      method: 'POST',
      url: this.$urls.COLLECTION_ITEMS,
      data: { product_id: product.pk, usercollection_id: collection.pk },
    });

  removeProductFromCollection = (itemPk: number) =>
    this.change('REMOVE_PRODUCT_FROM_COLLECTION', { method: 'DELETE', url: entryOf(this.$urls.COLLECTION_ITEMS, itemPk) });

  private load(url: string): Deferred<Promise<boolean>> {
    return requestSteps({
      only: this.loads,
      personal: true,
      pending: action('FETCH_COLLECTION_PENDING'),
      request: () => this.request({ url, headers: this.headers }),
      fulfilled: (data) => action('FETCH_COLLECTION_FULFILLED', { data }),
      rejected: ({ response }) => action('FETCH_COLLECTION_REJECTED', { error: response?.data }),
    });
  }

  private change(change: Change, description: RequestDescription): Deferred<Promise<boolean>> {
    return requestSteps({
      personal: true,
      receipt: true,
      pending: action(`${change}_PENDING`),
      request: () => this.request({ ...description, headers: this.headers }),
      fulfilled: (data) => [action(`${change}_FULFILLED`, { data }), inBackground('collectionList.fetchCollections')],
      rejected: ({ response }) => action(`${change}_REJECTED`, { error: response?.data }),
    });
  }
}
