import { addQuery, onShop } from '@/framework/containers/shared/addresses';
import { isShopUrl } from '@/framework/core/http/shopUrl';

const COMPLETED_PAGES = ['/orders/completed/', '/orders/checkout-provider-completed/'];

/**
 * Where the order's data lie, if this is the shop's page for a completed order; else nothing.
 * The pages of banks and payment services say "completed" too, before anything is paid.
 */
export const completedOrderUrl = (pageUrl: string) => {
  const path = onShop(pageUrl);
  const isCompleted = isShopUrl(pageUrl) && COMPLETED_PAGES.some((page) => path.startsWith(page));
  return isCompleted ? addQuery(path, 'format=json') : undefined;
};
