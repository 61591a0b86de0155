import { keySelectorMapper, read, readFields, readList } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type {
  Checkout,
  CheckoutError,
  Completed,
  CompletedOrder,
  IndexPage,
  OrderItem,
  Provider,
  ProviderSelection,
} from './records';

const isComplaint = (messages: unknown) => Boolean(Array.isArray(messages) ? messages.length : messages);

export class CheckoutMappers {
  protected readonly $checkout = ServiceContainer.get('integrationMaps').checkout;

  checkoutMapper(body: Json): { checkout: Checkout } {
    const errors = read(body, this.$checkout.ERRORS, {});
    return {
      checkout: {
        indexPage: this.indexPageMapper(this.pages(body)),
        errors: this.errorsMapper(errors),
        isRefused: Object.values(errors).some(isComplaint),
      },
    };
  }

  indexPageMapper(pages: Json[]): IndexPage {
    const { NAME, PAGE_NAME, CONTEXT } = this.$checkout.INDEX_PAGE;
    const index = pages.findLast((page) => read(page, NAME) === PAGE_NAME);
    return index ? { canGuestPurchase: read(index, CONTEXT.CAN_GUEST_PURCHASE) } : {};
  }

  errorsMapper(errors: Json): CheckoutError {
    const apiError = readFields(errors, this.$checkout, {
      userEmail: 'USER_EMAIL_ERROR',
      phone: 'PHONE_ERROR',
      confirm: 'CONFIRM_ERROR',
      non_field_errors: 'NON_FIELD_ERRORS',
    });
    return { apiError, validation: {} };
  }

  providersMapper(body: Json): { providers: Provider[] } {
    const page = this.pageBySlug(body, 'checkoutproviderselectionpage');
    const providers: Provider[] = readList(page?.page_context, this.$checkout.PROVIDER_PAGE.PROVIDERS);
    return { providers: providers.map(({ pk, name, slug }) => ({ pk, name, slug })) };
  }

  providerSelectionMapper(body: Json): ProviderSelection {
    const { REDIRECT_URL, PAGE_NAME, PAGE_SLUG, ERRORS, EXTRA_DATA } = this.$checkout.PROVIDER_PAGE;
    const page = this.pageBySlug(body, 'checkoutprovideraddressselectionpage');
    return {
      redirectUrl: read(page, REDIRECT_URL, ''),
      pageName: read(page, PAGE_NAME, ''),
      pageSlug: read(page, PAGE_SLUG, ''),
      errors: read(body, ERRORS, {}),
      extraData: keySelectorMapper(body, EXTRA_DATA),
    };
  }

  completedMapper(body: Json): Completed {
    return { order: this.completedOrderMapper(read(body, this.$checkout.COMPLETED_ORDER, {})) };
  }

  completedOrderMapper(order: Json): CompletedOrder {
    const { ORDER } = this.$checkout;
    return {
      ...readFields(order, ORDER, {
        id: 'ID',
        amount: 'AMOUNT',
        amountWithoutDiscount: 'AMOUNT_WITHOUT_DISCOUNT',
        paymentOption: 'PAYMENT_OPTION',
        userEmail: 'USER_EMAIL',
        number: 'NUMBER',
        currency: 'CURRENCY',
        itemCount: 'ITEM_COUNT',
        shippingAmount: 'SHIPPING_AMOUNT',
        cargoCompany: 'CARGO_COMPANY',
      }),
      items: this.orderItemsMapper(readList(order, ORDER.ITEMS)),
      attributes: keySelectorMapper(order, ORDER.ATTRIBUTES),
      extraData: keySelectorMapper(order, ORDER.EXTRA_DATA),
    };
  }

  orderItemsMapper(items: Json[]): OrderItem[] {
    const { ITEM } = this.$checkout.ORDER;
    const { PRODUCT } = ITEM;
    return items.map((item) => ({
      ...readFields(item, ITEM, { id: 'ID', price: 'PRICE', taxRate: 'TAX_RATE' }),
      ...readFields(item, PRODUCT, { sku: 'SKU', image: 'IMAGE', brand: 'BRAND', productId: 'PRODUCT_ID' }),
      name: read(item, PRODUCT.NAME, ''),
      quantity: read(item, ITEM.QUANTITY, 1),
      currency: readFields(item, ITEM.CURRENCY, { label: 'LABEL', value: 'VALUE' }),
      variants: PRODUCT.VARIANTS.map(({ staticTextKey, label }) => ({ staticTextKey, label: read(item, label, '') })),
      attributes: keySelectorMapper(item, PRODUCT.ATTRIBUTES),
      extraData: keySelectorMapper(item, ITEM.EXTRA_DATA),
    }));
  }

  private pages(body: Json): Json[] {
    return readList(body, this.$checkout.CONTEXT_LIST);
  }

  private pageBySlug(body: Json, slug: string) {
    return this.pages(body).find((page) => read(page, this.$checkout.PROVIDER_PAGE.PAGE_SLUG) === slug);
  }
}
