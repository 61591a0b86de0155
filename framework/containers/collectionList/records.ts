import type { Collection } from '@/framework/containers/collectionDetail/records';

/** One page of the shopper's collections. */
export interface ListResult {
  list: Collection[];
  count: number;
  next: string | null;
  previous: string | null;
}
