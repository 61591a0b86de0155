/*
 * Names the stages of an order by number and gives each a label in two languages. Apart from the
 * cancelled state, the numbers below 500 are stages before shipping, which lets isAwaitingDispatch
 * work by comparison.
 */
import { t } from '@/shop/values/text';

export const STATUS_LABELS = {
  50: t('Ödeme Bekleniyor', 'Awaiting Payment'),
  100: t('İptal Edildi', 'Cancelled'),
  200: t('Ödeme Alındı', 'Payment Received'),
  300: t('Kontrol Ediliyor', 'Under Review'),
  350: t('Onay Bekliyor', 'Awaiting Approval'),
  400: t('Onaylandı', 'Approved'),
  450: t('Hazırlanıyor', 'Preparing'),
  500: t('Kargoya Verildi', 'Shipped'),
  510: t('Aktarma Merkezinde', 'At Transfer Centre'),
  520: t('Dağıtım Şubesinde', 'At Delivery Branch'),
  540: t('Dağıtımda', 'Out for Delivery'),
  546: t('Teslim Edilemedi', 'Could Not Be Delivered'),
  550: t('Teslim Edildi', 'Delivered'),
  600: t('İade Edildi', 'Returned'),
};

/**
 * Derived from the keys of the labels, so a status added there becomes part of the type by itself.
 */
export type Status = keyof typeof STATUS_LABELS;

export const CANCELLED = 100;
export const PAID = 200;
export const APPROVED = 400;
export const SHIPPED = 500;
export const UNDELIVERABLE = 546;
export const DELIVERED = 550;
export const RETURNED = 600;

export const isUndone = (status: Status) => status === CANCELLED || status === RETURNED;

/**
 * Cancelled is 100 and would pass the comparison, so it is excluded by name: 450 gives true, 100
 * and 500 give false.
 */
export const isAwaitingDispatch = (status: Status) => status < SHIPPED && status !== CANCELLED;
