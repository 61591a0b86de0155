import { checkout as shared } from '@/framework/containers/checkout';
import { CheckoutMappers } from '@/framework/containers/checkout/mappers';
import type { CompletedOrder } from '@/framework/containers/checkout/records';
import { keySelectorMapper } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';

/** This shop's confirmation says who paid and through which bank, and knows an order by its number alone. */
class Checkout extends CheckoutMappers {
  override completedOrderMapper(order: Json): CompletedOrder {
    const { id: _id, extraData: _extraData, ...fields } = super.completedOrderMapper(order);
    return { ...fields, paymentInfo: keySelectorMapper(order, this.$checkout.ORDER.PAYMENT_INFO) };
  }
}

export const checkout = { ...shared, model: Checkout };
