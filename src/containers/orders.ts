import { orders as shared } from '@/framework/containers/orders';
import { OrdersMappers } from '@/framework/containers/orders/mappers';
import type { Address } from '@/framework/containers/orders/records';
import { read } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';

/** This shop tells the shopper's own name for the address that an order goes to. */
class Orders extends OrdersMappers {
  override shippingAddressMapper(order: Json): Address {
    const { extraData, ...address } = super.shippingAddressMapper(order);
    return { ...address, title: read(order, this.$order.ORDER.SHIPPING_ADDRESS.TITLE) };
  }
}

export const orders = { ...shared, model: Orders };
