import { shopOrigin } from '@/framework/core/http/shopUrl';
import { addQuery, onShop } from './addresses';

interface WantedPage {
  page?: number;
  /** The `next` URL of the last page. Only for a page that is appended to it. */
  next?: string | null;
}

/** The URL of a page: the one with the given number, else the next one, else the first. */
export const pageUrl = (list: string, { page, next }: WantedPage, firstPage = addQuery(list, 'page=1')) => {
  if (page) return addQuery(list, `page=${page}`);
  // The path of `next` is complete: joined to a `BASE_URL` that has a path, it would repeat that path.
  return next ? shopOrigin() + onShop(next) : firstPage;
};
