import type { Product } from '@/framework/containers/productList/records';
import { container } from '@/framework/core/container/container';
import { action } from '@/framework/core/store/types';

export class AppActions {
  selectItemImpression = (data: { product: Product; index?: number }) => action('SELECT_ITEM_IMPRESSION', { data });
  viewProductPhoto = (data: object) => action('VIEW_PRODUCT_PHOTO', { data });
}

/** What the shopper does on the product screens that only analytics needs to know. The slice "app" is not this container's. */
export const app = container({
  actions: AppActions,
  steps: {
    SELECT_ITEM_IMPRESSION: { raises: 'selectItemImpression' },
    VIEW_PRODUCT_PHOTO: { raises: 'viewProductPhoto' },
  },
});
