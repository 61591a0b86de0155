import { shopOrigin } from '@/framework/core/http/shopAddress';
import { addQuery, onShop } from './addresses';

interface WantedPage {
  page?: number;
  /** The address that the shop gave with the last page. Only for a page that is appended to it. */
  next?: string | null;
}

/** Where a page of a list is asked for: the page given by its number, else the next one, else the first. */
export const pageAddress = (list: string, { page, next }: WantedPage, firstPage = addQuery(list, 'page=1')) => {
  if (page) return addQuery(list, `page=${page}`);
  // The path of `next` is complete: joined to a `BASE_URL` that has a path, it would repeat that path.
  return next ? shopOrigin() + onShop(next) : firstPage;
};
