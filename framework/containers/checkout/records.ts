import type { ApiError, ContainerError } from '@/framework/containers/shared/ContainerError';
import type { PairField } from '@/framework/core/container/records';
import type { Amount } from '@/framework/core/formatting';

export interface IndexPage {
  canGuestPurchase?: boolean;
}

/** What the guest form's own check has found, or what the shop has against it. */
export type CheckoutError = ContainerError<'userEmail' | 'phone' | 'confirm'>;

export interface Checkout {
  indexPage: IndexPage;
  errors: CheckoutError;
  /** The shop has complained of something, also if it is nothing that `errors` names. */
  isRefused: boolean;
}

/** A service that takes over the whole checkout. */
export interface Provider {
  pk: number;
  name: string;
  slug: string;
}

export interface ProviderSelection {
  redirectUrl: string;
  pageName: string;
  pageSlug: string;
  errors: ApiError;
  extraData: object;
}

export interface Variant {
  staticTextKey: 'COLOR' | 'SIZE';
  label: string;
}

export interface OrderItem {
  id: number;
  productId: number;
  sku: string;
  name: string;
  brand?: string;
  image?: string | null;
  price: Amount;
  currency: PairField;
  taxRate: Amount;
  quantity: number;
  variants: Variant[];
  attributes: { categoryId?: string; size?: PairField | null; color?: PairField | null };
  extraData: object;
}

/** As the shop sends it. */
export interface ShippingAddress {
  first_name: string;
  last_name: string;
  phone_number: string | number;
  line?: string | null;
  district?: { name: string } | null;
  township?: { name: string } | null;
  city?: { name: string } | null;
}

export interface CompletedOrder {
  id?: number;
  number: string;
  userEmail: string;
  /** What was paid, delivery included. */
  amount: Amount;
  amountWithoutDiscount: Amount;
  shippingAmount: Amount;
  currency: PairField;
  paymentOption?: { name: string; payment_type: string };
  cargoCompany?: string;
  itemCount?: number;
  items: OrderItem[];
  attributes: { shippingAddress?: ShippingAddress; discountItemSet?: { name?: string | null; amount: Amount }[] };
  extraData?: object;
  /** There when the edition maps it. */
  paymentInfo?: { firstName?: string; lastName?: string; bankName?: string };
}

export interface Completed {
  order: CompletedOrder;
}
