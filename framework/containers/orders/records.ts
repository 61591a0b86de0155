import { priced } from '@/framework/containers/shared/prices';
import { type PairField, record } from '@/framework/core/container/records';
import { type Amount, basePriceFormatter } from '@/framework/core/formatting';

/** What the orders of this shop and those of its former system have in common. */
export interface OrderSummary {
  number: string;
  id: number;
  status: Partial<PairField>;
  trackingNumber?: string;
  createdDate: string;
  currency: PairField;
  userEmail: string;
  amount: Amount;
  discountAmount?: Amount;
  shippingAmount?: Amount;
  totalAmount?: Amount;
}

class OrderAmounts extends record<OrderSummary>() {
  getAmount() {
    return basePriceFormatter(this.amount);
  }
  getDiscountAmount() {
    return basePriceFormatter(this.discountAmount);
  }
  getShippingAmount() {
    return basePriceFormatter(this.shippingAmount);
  }
  getTotalAmount() {
    return basePriceFormatter(this.totalAmount);
  }
}

/** As `record`, for an order of either kind: it can write its amounts as money. */
export const orderRecord = <Fields extends object>() =>
  OrderAmounts as unknown as new (
    fields: OrderSummary & Fields,
  ) => OrderAmounts & Fields;

export interface Address {
  /** The street line. */
  address: string;
  postCode: string;
  cityName: string;
  townshipName: string;
  districtName: string;
  user: { firstName: string; lastName: string; phoneNumber: string; extraData: object };
  /** The shopper's own name for it, where the edition's mapper reads one. */
  title?: string;
  extraData?: object;
}

export interface CancellationReason {
  type: string;
  label: string;
  id: number;
  /** The shopper has to describe it. */
  extraField: boolean;
  description?: string;
}

/** A list that would be empty is absent. */
export interface ReasonsByKind {
  cancel?: CancellationReason[];
  refunds?: CancellationReason[];
}

export interface Variant {
  /** Names the text of the order detail into which the label goes. */
  staticTextKey: 'COLOR' | 'SIZE';
  label?: string;
}

/** One piece of an order. */
export class OrderItem extends priced<{
  image?: string;
  name: string;
  sku: string;
  brand?: string;
  hasDiscountOnPrice: boolean;
  currency: PairField;
  status: Partial<PairField>;
  /** Only its length matters. */
  cancellationRequest: unknown[];
  taxRate: string;
  id: number;
  attributes: object;
  isCancelled: boolean;
  trackingUrl?: string;
  trackingNumber?: string;
  /** None for a product that is no longer sold. */
  url?: string;
  variants: Variant[];
  extraData: object;
  /** These two are the shopper's choices in the cancel form. */
  isSelected: boolean;
  reason: Partial<CancellationReason>;
}>() {}

/** Whether the piece can still be cancelled or returned: each can be asked for once. */
export const isOpen = ({ cancellationRequest, isCancelled }: OrderItem) => cancellationRequest.length === 0 && !isCancelled;

export interface DeliveryRange {
  upper?: string;
  lower?: string;
}

export class Order extends orderRecord<{
  items: OrderItem[];
  trackingUrl?: string;
  invoiceUrl?: string;
  shippingAddress: Address;
  billingAddress: Address;
  payment: { type?: string; option?: string };
  shippingCompany?: string;
  installment: { type?: string; count?: number; interestAmount?: Amount };
  isCancellable: boolean;
  isRefundable: boolean;
  isRefundableActive: boolean;
  /** Only the detail has it. */
  deliveryRange?: DeliveryRange;
  attributes: {
    bank?: { name: string };
    discountItemSet?: { name: string; amount: Amount }[];
    totalDiscountAmount?: Amount;
    amountWithoutDiscount?: Amount;
    modifiedDate?: string;
    isCancelled?: boolean;
  };
}>() {}

export interface OrdersPage<Entry = Order> {
  orders: Entry[];
  next?: string;
  previous?: string;
  count: number;
}

export interface CancellationError {
  validation?: object;
  apiError?: { nonFieldErrors?: string[] };
}
