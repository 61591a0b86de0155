import type { Sheets } from '@/framework/ui/styles';
import { gallery, galleryViews } from './gallery';
import { info, infoViews } from './info';
import { modals, modalsViews } from './modals';
import { page, pageViews } from './page';
import { prices, pricesViews } from './prices';
import { variants, variantsViews } from './variants';

export const productDetail = {
  ...page,
  ...gallery,
  ...prices,
  ...info,
  variants,
  modals,
  views: { ...pageViews, ...galleryViews, ...pricesViews, ...infoViews, variants: variantsViews, modals: modalsViews },
} satisfies Sheets;
