import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { openApp } from '@/tests/support/app';

openApp();
const model = () => ServiceContainer.get('dataContainers');

const textsIn = (value: unknown): string[] =>
  typeof value === 'object' && value ? Object.values(value).flatMap(textsIn) : [String(value)];

/** A response in which every one of these fields holds its own path. */
const responseWith = (paths: string[]) => {
  const response: Json = {};
  for (const path of paths) {
    const names = path.split('.');
    const field = names.pop() ?? '';
    const parent = names.reduce((node, name) => {
      node[name] ??= {};
      return node[name];
    }, response);
    parent[field] = path;
  }
  return response;
};

const PRICES = { price: 'price', retailPrice: 'retail_price' };
const PRODUCT_PRICES = { price: 'product.price', retailPrice: 'product.retail_price' };

/** The shop's samples hold many a value twice, so there two fields could change places unseen. */
test.each<[string, (response: Json) => unknown, record: object]>([
  [
    "a basket's totals",
    (basket) => model().basket.model.basketMapper(basket),
    {
      quantity: 'quantity',
      totalQuantity: 'total_quantity',
      voucherCode: 'voucher_code',
      totalDiscountAmount: 'total_discount_amount',
      amounts: {
        totalAmount: 'total_amount',
        totalProductAmount: 'total_product_amount',
        totalDiscountAmount: 'total_discount_amount',
        campaignTotalAmount: 'total_discount_amount',
      },
    },
  ],
  [
    "a basket's line",
    (line) => model().basket.model.productMapper([line])[0],
    { ...PRODUCT_PRICES, totalAmount: 'total_amount', quantity: 'quantity', stock: 'product.stock' },
  ],
  [
    "a basket's discount",
    (discount) => model().basket.model.discountsMapper([discount])[0],
    { text: 'description', value: 'discount' },
  ],
  ['a listed product', (product) => model().productList.model.productMapper([product])[0], PRICES],
  ['a product page', (body) => model().productDetail.model.productMapper(body), PRODUCT_PRICES],
  [
    'an order',
    (order) => model().orders.model.singleOrderMapper(order),
    {
      amount: 'amount',
      shippingAmount: 'shipping_amount',
      installment: { type: 'installment', count: 'installment_count', interestAmount: 'installment_interest_amount' },
      attributes: { totalDiscountAmount: 'discount_amount', amountWithoutDiscount: 'amount_without_discount' },
      isCancellable: 'is_cancellable',
      isRefundable: 'is_refundable',
      isRefundableActive: 'is_refundable_active',
      shippingAddress: { address: 'shipping_address.line', user: { phoneNumber: 'shipping_address.phone_number' } },
      billingAddress: { address: 'billing_address.line', user: { phoneNumber: 'billing_address.phone_number' } },
    },
  ],
  ["an order's line", (line) => model().orders.model.orderItemsMapper([line])[0], { ...PRICES, taxRate: 'tax_rate' }],
  [
    'a completed order',
    (order) => model().checkout.model.completedOrderMapper(order),
    { amount: 'amount', amountWithoutDiscount: 'amount_without_discount', shippingAmount: 'shipping_amount' },
  ],
  [
    'a coupon',
    (coupon) => model().coupons.model.couponMapper([coupon])[0],
    { amount: 'amount', totalDiscount: 'total_discount', voucherCode: 'voucher_code', condition: { value: 'condition.value' } },
  ],
  [
    'the permissions',
    (profile) => model().profile.model.profileMapper(profile),
    { emailAllowed: 'email_allowed', smsAllowed: 'sms_allowed', email: 'email', phone: 'phone' },
  ],
])('%s: each value comes from the field of that name', (_, map, record) => {
  expect(map(responseWith(textsIn(record)))).toMatchObject(record);
});
