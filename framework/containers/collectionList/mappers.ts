import { CollectionDetailMappers } from '@/framework/containers/collectionDetail/mappers';
import { read, readFields } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import type { ListResult } from './records';

export class CollectionListMappers extends CollectionDetailMappers {
  fetchCollectionsMapper(page: Json): ListResult {
    return {
      ...readFields(page, this.$collections, { count: 'COUNT', next: 'NEXT', previous: 'PREVIOUS' }),
      list: this.collectionsMapper(read(page, this.$collections.RESULTS, [])),
    };
  }

  collectionsMapper(collections: Json[]) {
    return collections.map((collection) => this.collectionMapper(collection));
  }
}
