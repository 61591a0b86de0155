/*
 * Lists the basket offers and decides which of them a product gets, by its model's kind and its
 * brand.
 */
import { type Text, t } from '@/shop/values/text';
import type { Model } from './data/pictureIndex';

export interface Offer {
  pk: number;
  label: Text;
  /** Of the full price, also where a product has two offers. */
  percent?: number;
}

export const OFFERS = {
  dresses: { pk: 71, label: t('Sepette %20 indirim', '20% off in the basket'), percent: 20 },
  towels: { pk: 72, label: t('Üçüncü havlu bizden', 'The third towel is free') },
  brands: { pk: 73, label: t('Seçili markalarda %10 indirim', '10% off selected brands'), percent: 10 },
} satisfies Record<string, Offer>;

/**
 * The conditions are independent, so a dress by Derin gets both 20 and 10 per cent. Each is taken
 * from the full price: 1000 lira shows 800 and 900, not 720.
 */
export const offersFor = ({ kind }: Model, brand: string): Offer[] => [
  ...(kind === 'dress' ? [OFFERS.dresses] : []),
  ...(kind === 'towels' || kind === 'kitchen-towels' ? [OFFERS.towels] : []),
  ...(brand === 'Nilo Atölye' || brand === 'Derin' ? [OFFERS.brands] : []),
];
