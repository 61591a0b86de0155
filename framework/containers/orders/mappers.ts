import { ruleEngine } from '@/framework/containers/shared/rules';
import { copyRecord, keySelectorMapper, type PairField, read, readFields, readList } from '@/framework/core/container/records';
import { hasDiscountOnPrice } from '@/framework/core/formatting';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import {
  type Address,
  type CancellationError,
  type CancellationReason,
  type DeliveryRange,
  Order,
  OrderItem,
  type OrdersPage,
  type ReasonsByKind,
  type Variant,
} from './records';

type AddressKind = 'SHIPPING_ADDRESS' | 'BILLING_ADDRESS';

export const readPair = (json: Json, { LABEL, VALUE }: Record<'LABEL' | 'VALUE', string>, fallback?: string): PairField => ({
  label: read(json, LABEL, fallback),
  value: read(json, VALUE, fallback),
});

export const readPaging = (body: Json, selectors: Record<'NEXT' | 'PREVIOUS' | 'COUNT', string>) =>
  readFields(body, selectors, { next: 'NEXT', previous: 'PREVIOUS', count: 'COUNT' });

export class OrdersMappers {
  protected readonly $order = ServiceContainer.get('integrationMaps').order;

  orderMapper(body: Json): OrdersPage {
    return { orders: this.ordersMapper(read(body, this.$order.ORDERS, [])), ...readPaging(body, this.$order) };
  }

  orderDetailMapper(body: Json) {
    const deliveryRange = this.deliveryRangeMapper(read(body, this.$order.ORDER.DELIVERY_RANGE, {}));
    return { orderDetail: copyRecord(this.singleOrderMapper(body), { deliveryRange }) };
  }

  cancellationReasonsMapper(list: Json[]) {
    return { reasons: { reasons: this.cancellationReasonMapper(list) } };
  }

  reasonRejected({ apiError }: Json = {}): CancellationError | undefined {
    return apiError && { validation: {}, apiError: { nonFieldErrors: read(apiError, this.$order.ERROR.NON_FIELD_ERRORS) } };
  }

  ordersMapper(list: Json[]) {
    return list.map((order) => this.singleOrderMapper(order));
  }

  singleOrderMapper(order: Json) {
    const { ORDER, ITEMS } = this.$order;
    return new Order({
      ...readFields(order, ORDER, {
        id: 'ID',
        trackingUrl: 'TRACKING_URL',
        trackingNumber: 'TRACKING_NUMBER',
        invoiceUrl: 'INVOICE_URL',
        createdDate: 'CREATED_DATE',
        shippingCompany: 'SHIPPING_COMPANY_SLUG',
        isCancellable: 'IS_CANCELLABLE',
        isRefundable: 'IS_REFUNDABLE',
        isRefundableActive: 'IS_REFUNDABLE_ACTIVE',
        shippingAmount: 'SHIPPING_AMOUNT',
        amount: 'AMOUNT',
        discountAmount: 'DISCOUNT_AMOUNT',
        totalAmount: 'TOTAL_AMOUNT',
        userEmail: 'USER_EMAIL',
      }),
      number: String(read(order, ORDER.NUMBER, '')).trim(),
      status: readPair(order, ORDER.STATUS),
      items: this.orderItemsMapper(readList(order, ITEMS)),
      shippingAddress: this.shippingAddressMapper(order),
      billingAddress: this.billingAddressMapper(order),
      payment: readFields(order, ORDER.PAYMENT, { type: 'TYPE', option: 'PAYMENT_OPTION' }),
      installment: readFields(order, ORDER.INSTALLMENT, { type: 'TYPE', count: 'COUNT', interestAmount: 'INTEREST_AMOUNT' }),
      currency: readPair(order, ORDER.CURRENCY, ''),
      attributes: keySelectorMapper(order, ORDER.ATTRIBUTES),
    });
  }

  orderItemsMapper(lines: Json[]) {
    const { ITEM } = this.$order;
    return ruleEngine.collection(lines, ITEM.PRODUCT.DSL).map(
      (line: Json) =>
        new OrderItem({
          ...readFields(line, ITEM.PRODUCT, { image: 'IMAGE', name: 'NAME', sku: 'SKU', brand: 'BRAND', url: 'ABSOLUTE_URL' }),
          ...readFields(line, ITEM, {
            id: 'ID',
            price: 'PRICE',
            retailPrice: 'RETAIL_PRICE',
            taxRate: 'TAX_RATE',
            isCancelled: 'IS_CANCELLED',
            trackingUrl: 'TRACKING_URL',
            trackingNumber: 'TRACKING_NUMBER',
          }),
          cancellationRequest: read(line, ITEM.CANCELLATION_REQUEST, []),
          hasDiscountOnPrice: hasDiscountOnPrice(read(line, ITEM.PRICE), read(line, ITEM.RETAIL_PRICE)),
          currency: readPair(line, ITEM.CURRENCY, ''),
          status: readPair(line, ITEM.STATUS),
          variants: this.variantsMapper(line),
          attributes: keySelectorMapper(line, ITEM.PRODUCT.ATTRIBUTES),
          extraData: keySelectorMapper(line, ITEM.PRODUCT.EXTRA_DATA),
          isSelected: false,
          reason: {},
        }),
    );
  }

  variantsMapper(line: Json): Variant[] {
    return this.$order.ITEM.PRODUCT.VARIANTS.map(({ staticTextKey, label }) => ({ staticTextKey, label: read(line, label) }));
  }

  shippingAddressMapper(order: Json) {
    return this.addressMapper(order, 'SHIPPING_ADDRESS');
  }

  billingAddressMapper(order: Json) {
    return this.addressMapper(order, 'BILLING_ADDRESS');
  }

  orderUserMapper(order: Json, kind: AddressKind): Address['user'] {
    const { FIRST_NAME, LAST_NAME, PHONE_NUMBER, EXTRA_DATA } = this.$order.ORDER[kind].USER;
    return {
      firstName: read(order, FIRST_NAME, ''),
      lastName: read(order, LAST_NAME, ''),
      phoneNumber: read(order, PHONE_NUMBER, ''),
      extraData: keySelectorMapper(order, EXTRA_DATA),
    };
  }

  deliveryRangeMapper(range: Json): DeliveryRange {
    return readFields(range, this.$order.ORDER.DELIVERY_RANGES, { upper: 'UPPER', lower: 'LOWER' });
  }

  cancellationReasonMapper(list: Json[]): ReasonsByKind {
    const selectors = this.$order.CANCELLATION_REASONS;
    const reasons = list.map(
      (reason): CancellationReason =>
        readFields(reason, selectors, { type: 'TYPE', label: 'LABEL', id: 'ID', extraField: 'EXTRA_FIELD' }),
    );
    const cancel = reasons.filter(({ type }) => type === selectors.CANCEL);
    const refunds = reasons.filter(({ type }) => type === selectors.REFUND);
    return { ...(cancel.length > 0 && { cancel }), ...(refunds.length > 0 && { refunds }) };
  }

  private addressMapper(order: Json, kind: AddressKind): Address {
    const { ADDRESS, POST_CODE, CITY, TOWNSHIP, DISTRICT, EXTRA_DATA } = this.$order.ORDER[kind];
    return {
      address: read(order, ADDRESS),
      postCode: read(order, POST_CODE) || '',
      cityName: read(order, CITY.NAME),
      townshipName: read(order, TOWNSHIP.NAME),
      districtName: read(order, DISTRICT.NAME),
      user: this.orderUserMapper(order, kind),
      extraData: keySelectorMapper(order, EXTRA_DATA),
    };
  }
}
