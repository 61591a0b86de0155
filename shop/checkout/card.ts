/*
 * Checks the card form and tells the payment step how many instalments were chosen and whether a
 * bank must confirm. The form is checked before the outcome is decided, so a mistyped card isn't
 * reported as declined.
 */
import { missing, NOT_A_CHOICE } from '@/shop/account/rules';
import { check } from '@/shop/http/errors';
import type { Fields } from '@/shop/http/fields';
import { t } from '@/shop/values/text';

export const INSTALMENTS = [1, 2, 3, 6];

const badExpiry = (text: string) => {
  // Takes 05/30, 0530 and 05 / 30 alike; a month such as 13 doesn't match.
  const [, month, year] = /^(0[1-9]|1[0-2]) ?\/? ?(\d\d)$/.exec(text.trim()) ?? [];
  if (!month) return t('Tarihi AA/YY biçiminde giriniz.', 'Enter the date as MM/YY.');
  // Date.UTC counts months from 0, so the printed month names the one after it: 05/30 gives 1 June
  // 2030, and 12/30 rolls over to 1 January 2031. The card is thus good through its last month.
  return Date.UTC(2000 + Number(year), Number(month)) <= Date.now() && t('Kartınızın süresi dolmuş.', 'Your card has expired.');
};

/** No bank is asked and nothing of the card is kept: its last digits decide. */
export const chargeCard = (fields: Fields) => {
  const number = fields.text('card_number').replaceAll(' ', '');
  const instalments = fields.integer('instalments') ?? 1;
  check({
    card_holder: missing(fields.text('card_holder')),
    card_number: !/^\d{15,16}$/.test(number) && t('Geçerli bir kart numarası giriniz.', 'Enter a valid card number.'),
    expiry: badExpiry(fields.text('expiry')),
    security_code: !/^\d{3,4}$/.test(fields.text('security_code')) && t('3 veya 4 hane giriniz.', 'Enter 3 or 4 digits.'),
    instalments: !INSTALMENTS.includes(instalments) && NOT_A_CHOICE,
  });
  const needsBank = number.endsWith('0003');
  const isAccepted = needsBank || number.endsWith('0001');
  check({
    non_field_errors:
      !isAccepted && t('Kartınız reddedildi. Lütfen başka bir kart deneyin.', 'Your card was declined. Please try another card.'),
  });
  return { instalments, needsBank };
};
