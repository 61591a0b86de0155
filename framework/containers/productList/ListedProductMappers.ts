import { keySelectorMapper, listFrom, type PairField, read, readFields, readList } from '@/framework/core/container/records';
import { hasDiscountOnPrice } from '@/framework/core/formatting';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { ListedFields } from './records';

/** The shop lists the members of a set in the same form as the products of a list. */
export class ListedProductMappers {
  protected readonly $product = ServiceContainer.get('integrationMaps').productList.PRODUCT;

  offersMapper(offers: Json[]): PairField[] {
    return offers.map((offer) => readFields(offer, this.$product.OFFER, { label: 'LABEL', value: 'VALUE' }));
  }

  attributesMapper(product: Json): ListedFields['attributes'] {
    return keySelectorMapper(product, this.$product.ATTRIBUTES);
  }

  swatchesMapper(groups: Json): string[] {
    const { GROUP_KEY, COLOUR_GROUP, OPTIONS, IN_STOCK, IS_SELECTABLE, IMAGE } = this.$product.SWATCHES;
    const colours = listFrom(groups).find((group) => read(group, GROUP_KEY) === COLOUR_GROUP);
    return readList(colours, OPTIONS)
      .filter((option) => read(option, IN_STOCK) && read(option, IS_SELECTABLE))
      .flatMap((option) => read(option, IMAGE) || []);
  }

  protected listedFields(product: Json): ListedFields {
    const fields = readFields(product, this.$product, {
      url: 'URL',
      pk: 'PK',
      sku: 'SKU',
      image: 'IMAGE',
      name: 'NAME',
      retailPrice: 'RETAIL_PRICE',
      price: 'PRICE',
      brand: 'BRAND',
    });
    const attributes = this.attributesMapper(product);
    return {
      baseCode: read(product, this.$product.BASE_CODE, ''),
      ...fields,
      currency: read(product, this.$product.CURRENCY, ''),
      offers: this.offersMapper(readList(product, this.$product.OFFERS)),
      attributes,
      swatches: this.swatchesMapper(attributes.variants),
      hasDiscountOnPrice: hasDiscountOnPrice(fields.price, fields.retailPrice),
      extraData: keySelectorMapper(product, this.$product.EXTRA_DATA),
    };
  }
}
