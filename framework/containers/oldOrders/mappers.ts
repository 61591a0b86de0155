import { readPaging, readPair } from '@/framework/containers/orders/mappers';
import type { OrdersPage } from '@/framework/containers/orders/records';
import { copyRecord, read, readFields, readList } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { OldOrder, OldOrderItem } from './records';

export class OldOrdersMappers {
  protected readonly $oldOrder = ServiceContainer.get('integrationMaps').oldOrder;

  oldOrderMapper(body: Json): OrdersPage<OldOrder> {
    return { orders: this.oldOrdersMapper(read(body, this.$oldOrder.ORDERS, [])), ...readPaging(body, this.$oldOrder) };
  }

  oldOrderDetailMapper(body: Json) {
    const amounts = readFields(body, this.$oldOrder.ORDER, { shippingAmount: 'SHIPPING_AMOUNT', totalAmount: 'TOTAL_AMOUNT' });
    return { orderDetail: copyRecord(this.singleOrderMapper(body), amounts) };
  }

  oldOrdersMapper(list: Json[]) {
    return list.map((order) => this.singleOrderMapper(order));
  }

  singleOrderMapper(order: Json) {
    const { ORDER, ITEMS } = this.$oldOrder;
    return new OldOrder({
      ...readFields(order, ORDER, {
        id: 'ID',
        trackingNumber: 'TRACKING_NUMBER',
        shippingAddress: 'SHIPPING_ADDRESS',
        createdDate: 'CREATED_DATE',
        amount: 'AMOUNT',
        discountAmount: 'DISCOUNT_AMOUNT',
        userEmail: 'USER_EMAIL',
      }),
      number: String(read(order, ORDER.NUMBER, '')).trim(),
      items: this.oldOrderItemsMapper(readList(order, ITEMS)),
      status: readPair(order, { LABEL: ORDER.STATUS, VALUE: ORDER.STATUS }),
      currency: readPair(order, ORDER.CURRENCY, ''),
    });
  }

  oldOrderItemsMapper(lines: Json[]) {
    const { ITEM } = this.$oldOrder;
    return lines.map(
      (line) =>
        new OldOrderItem({
          ...readFields(line, ITEM.PRODUCT, { image: 'IMAGE', name: 'NAME', sku: 'SKU' }),
          ...readFields(line, ITEM, { price: 'PRICE', id: 'ID' }),
        }),
    );
  }
}
