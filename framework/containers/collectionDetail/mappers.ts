import { keySelectorMapper, read, readFields } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Collection, CollectionItem, Product } from './records';

export class CollectionDetailMappers {
  protected readonly $collections = ServiceContainer.get('integrationMaps').collections;

  collectionMapper(collection: Json): Collection {
    const selectors = this.$collections;
    return {
      ...readFields(collection, selectors, { pk: 'PK', name: 'NAME', publicUrl: 'PUBLIC_URL', slug: 'SLUG', status: 'STATUS' }),
      items: this.collectionItemsMapper(read(collection, selectors.ITEMS, [])),
    };
  }

  collectionItemsMapper(items: Json[]): CollectionItem[] {
    return items.map((item) => {
      const { pk, created } = readFields(item, this.$collections, { pk: 'PK', created: 'CREATED_DATE' });
      return { pk, createdDate: created ? new Date(created) : undefined, product: this.productMapper(item) };
    });
  }

  productMapper(item: Json): Product {
    const selectors = { EXTRA_DATA: [], ...this.$collections.PRODUCT };
    return {
      ...readFields(item, selectors, { pk: 'PK', image: 'IMAGE', name: 'NAME' }),
      isCombine: read(item, selectors.PRODUCT_TYPE) === selectors.COMBINE_TYPE_PARAMETER,
      attributes: keySelectorMapper(item, selectors.ATTRIBUTES),
      extraData: keySelectorMapper(item, selectors.EXTRA_DATA),
    };
  }
}
