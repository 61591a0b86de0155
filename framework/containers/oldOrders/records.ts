import { orderRecord } from '@/framework/containers/orders/records';
import { record } from '@/framework/core/container/records';
import { type Amount, basePriceFormatter } from '@/framework/core/formatting';

export class OldOrderItem extends record<{ image?: string; name: string; sku: string; price: Amount; id: number }>() {
  getPrice() {
    return basePriceFormatter(this.price);
  }
}

/** Its status is one text, as label and as value. Only the detail has `shippingAmount` and `totalAmount`. */
export class OldOrder extends orderRecord<{ items: OldOrderItem[]; shippingAddress: string }>() {}
