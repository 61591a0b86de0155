import { isShopPage } from '@/framework/core/http/shopUrl';
import { isJson } from '@/framework/screens/shared/isJson';
import type { PageMessage } from '@/framework/ui/kit';

export interface CheckoutPageMessage {
  /** Where the page is now. */
  url?: string;
  /** The step that the shopper has taken, for analytics. */
  event?: unknown;
  ecommerce?: unknown;
}

/** What a page of the shop has said. The web view also shows the pages of banks, and those have no say. */
export const readPageMessage = ({ nativeEvent: { data, url: sender } }: PageMessage): CheckoutPageMessage => {
  if (!isShopPage(sender) || !isJson(data)) return {};
  const { url, event, ecommerce } = JSON.parse(data);
  return { url: typeof url === 'string' ? url : undefined, event, ecommerce };
};
