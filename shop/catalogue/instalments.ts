/*
 * Works out, for each bank card, what a price costs in each number of instalments that the card
 * allows. Prices stay in kurus until `amount` writes them out, and the interest is added to the
 * whole price before it is divided.
 */
import { media } from '@/shop/values/address';
import { amount, type Kurus, percentOf } from '@/shop/values/money';
import { slugOf } from '@/shop/values/text';

/** For each number of instalments, the interest in per cent. */
export const CARDS: { name: string; colour: string; interest: Record<number, number> }[] = [
  { name: 'Mavi Kart', colour: '#2f5d8c', interest: { 1: 0, 2: 0, 3: 0, 6: 6.5 } },
  { name: 'Yeşil Kart', colour: '#3d7356', interest: { 1: 0, 2: 1, 3: 2.8 } },
  { name: 'Ada Kart', colour: '#b7613f', interest: { 1: 0, 3: 2.5, 6: 5, 8: 7, 10: 9 } },
  { name: 'Yıldız Kart', colour: '#6b4c84', interest: { 1: 0, 2: 0, 6: 4.5, 9: 8, 12: 11 } },
  { name: 'Bonus', colour: '#323e48', interest: { 1: 0, 2: 0, 3: 2.8, 6: 5, 8: 7, 9: 8.3, 10: 9.5, 12: 12 } },
];

/**
 * Shared by whoever needs the logo's path, so that it is derived from the card's name in one
 * place.
 */
export const logoFile = (cardName: string) => `cards/${slugOf(cardName)}.png`;

export const instalments = (price: Kurus) =>
  CARDS.map(({ name, interest }) => ({
    card_type: { name, logo: media(logoFile(name)) },
    installments: Object.entries(interest).map(([count, percent]) => {
      // At 6.5 per cent, 100000 kurus become 106500, or 17750 in each of 6 instalments. Each
      // instalment is rounded by itself, so they needn't add up to the total: 100000 in 3 gives
      // 33333 each, 99999 together.
      const total = price + percentOf(price, percent);
      return {
        installment_count: Number(count),
        single_installment_amount: amount(Math.round(total / Number(count))),
        total_amount: amount(total),
      };
    }),
  }));
