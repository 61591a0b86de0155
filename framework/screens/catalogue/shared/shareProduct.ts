import { shopUrl } from '@/framework/core/http/shopUrl';
import { Language, texts } from '@/framework/core/locale/language';
import type { RouteParams } from '@/framework/core/navigation/routes';
import { shareSheet } from '@/framework/core/platform/shareSheet';
import { spoken } from '@/framework/ui/kit';

/** Opens the system's share sheet with a product's name and its link on the shop. */
export const shareProduct = (name: RouteParams['title'], url: string) => {
  const { SHARE_BRAND, SHARE_TITLE } = texts().shareProduct;
  const greeting = `${Language.translate(SHARE_BRAND)} ${Language.translate(SHARE_TITLE)}`;
  void shareSheet({ title: greeting, message: `${greeting}\n\n${spoken(name)}\n${shopUrl(url)}` });
};
