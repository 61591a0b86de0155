/*
 * Lists the reasons a customer can give for cancelling or returning a product, each bound to one
 * kind of request. An incoming request has to match id and kind together, so id 2 sent with cancel
 * finds no reason.
 */
import { type Text, t } from '@/shop/values/text';

export type RequestKind = 'cancel' | 'refund';

interface Reason {
  id: number;
  kind: RequestKind;
  subject: Text;
  /**
   * When set, wishIn refuses the request if its description is empty or only white space; when
   * left out, the description is not looked at.
   */
  needsDescription?: true;
}

export const REASONS: Reason[] = [
  { id: 1, kind: 'cancel', subject: t('Diğer', 'Other') },
  { id: 2, kind: 'refund', subject: t('Bedeni uymadı', 'The size does not fit') },
  { id: 3, kind: 'refund', subject: t('Ürün kusurlu', 'The product is faulty'), needsDescription: true },
  { id: 4, kind: 'cancel', subject: t('Vazgeçtim', 'I changed my mind') },
  { id: 5, kind: 'cancel', subject: t('Teslimat süresi uzun', 'Delivery takes too long') },
  { id: 6, kind: 'cancel', subject: t('Siparişimde hata var', 'There is a mistake in my order'), needsDescription: true },
  { id: 7, kind: 'refund', subject: t('Ürünü beğenmedim', 'I do not like the product') },
  { id: 8, kind: 'refund', subject: t('Görselden farklı', 'It differs from the picture') },
  { id: 9, kind: 'refund', subject: t('Yanlış ürün geldi', 'I received the wrong product') },
];
