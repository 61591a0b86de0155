/*
 * Tells the shopper what to add to reach a campaign, from a finished bill. Each hint uses the same
 * threshold and the same interim sum as price did, so the hints agree with the bill. A hint that
 * does not apply is false and is filtered out at the end.
 */
import { OFFERS } from '@/shop/catalogue/offers';
import { money } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import { BIG_BASKET, type Bill, DELIVERY, sum, TOWELS_FOR_ONE_FREE } from './pricing';

/** What is missing for a campaign, most important first. */
export const upsellMessages = ({ lines, afterOffers, total, shipping }: Bill) => {
  if (lines.length === 0) return [];
  const piecesWith = (offer: (typeof OFFERS)[keyof typeof OFFERS]) =>
    sum(lines.filter(({ product }) => product.offers.includes(offer)).map(({ quantity }) => quantity));
  // Zero or negative once the threshold is reached; the shipping condition below then keeps the
  // text unused.
  const toDelivery = money(DELIVERY.freeFrom - total);
  const toBigBasket = money(BIG_BASKET.from - afterOffers);
  const off = money(BIG_BASKET.off);
  // With 4 towels, 2 more are needed. With 0, 3 or 6 the result is 3, which the condition below
  // takes as no hint.
  const toTowel = TOWELS_FOR_ONE_FREE - (piecesWith(OFFERS.towels) % TOWELS_FOR_ONE_FREE);
  const brands = OFFERS.brands.label;

  return [
    shipping > 0 && t(`${toDelivery.tr} daha ekleyin, kargo bedava!`, `Add ${toDelivery.en} more for free delivery!`),
    afterOffers < BIG_BASKET.from &&
      t(`${toBigBasket.tr} daha ekleyin, ${off.tr} indirim kazanın!`, `Add ${toBigBasket.en} more and save ${off.en}!`),
    toTowel < TOWELS_FOR_ONE_FREE &&
      t(`${toTowel} havlu daha ekleyin, biri bedava!`, `Add ${toTowel} more of our towels and one is free!`),
    shipping > 0 && piecesWith(OFFERS.brands) === 0 && t(`Kaçırmayın: ${brands.tr}`, `Don't miss: ${brands.en}`),
  ].filter((message) => message !== false);
};
