import { addQuery, onShop } from './addresses';

interface WantedPage {
  page?: number;
  /** The `next` URL of the last page. Only for a page that is appended to it. */
  next?: string | null;
}

/** The URL of a page: the one with the given number, else the next one, else the first. */
export const pageUrl = (list: string, { page, next }: WantedPage, firstPage = addQuery(list, 'page=1')) => {
  if (page) return addQuery(list, `page=${page}`);
  return next ? onShop(next) : firstPage;
};
