import { ruleEngine } from '@/framework/containers/shared/rules';
import { keySelectorMapper, read, readFields, readList } from '@/framework/core/container/records';
import { hasDiscountOnPrice } from '@/framework/core/formatting';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { type Offer, Product, type Variant, VariantOption } from './records';

/** How the integration maps describe a kind of group that the product page can show. */
interface VariantKind {
  keySelector: string;
  key: string;
  componentType: Variant['type'];
  title: string;
  showSelectedVariantLabel: boolean;
  variantTypeLabel?: string;
  options: Record<Exclude<keyof VariantOption, 'extraData' | 'getPrice' | 'getRetailPrice'>, string> & {
    extraData: readonly { key: string; selector: string }[];
  };
}

export class ProductDetailMappers {
  protected readonly $productDetail = ServiceContainer.get('integrationMaps').productDetail;

  productMapper(body: Json): Product {
    const selectors = this.$productDetail;
    const fields = readFields(body, selectors, {
      url: 'URL',
      pk: 'PK',
      baseCode: 'BASE_CODE',
      retailPrice: 'RETAIL_PRICE',
      price: 'PRICE',
      sku: 'SKU',
      info: 'INFO',
      inStock: 'INSTOCK',
      stock: 'STOCK',
      brand: 'BRAND',
    });
    const product = new Product({
      ...fields,
      name: read(body, selectors.NAME, ''),
      currency: read(body, selectors.CURRENCY, ''),
      hasDiscountOnPrice: hasDiscountOnPrice(fields.price, fields.retailPrice),
      isCombine: Number(read(body, selectors.PRODUCT_TYPE)) === selectors.COMBINE_TYPE_PARAMETER,
      offers: this.offersMapper(readList(body, selectors.OFFERS)),
      variants: this.variantMapper(readList(body, selectors.VARIANTS)),
      images: this.imagesMapper(readList(body, selectors.IMAGES)),
      selectFirstVariant: selectors.SELECT_FIRST_VARIANT,
      attributes: keySelectorMapper(body, selectors.ATTRIBUTES),
      extraData: keySelectorMapper(body, selectors.EXTRA_DATA),
    });
    return ruleEngine.map(product, selectors.REDUCES);
  }

  /** In the shop's order. A group of a kind that the integration maps don't know is left out. */
  variantMapper(groups: Json[]): Variant[] {
    const kinds: readonly VariantKind[] = this.$productDetail.PRODUCT_VARIANTS;
    return groups.flatMap((group) =>
      kinds
        .filter(({ keySelector, key }) => read(group, keySelector) === key)
        .map((kind) => {
          const options = this.variantOptionMapper(readList(group, this.$productDetail.VARIANT_OPTIONS), kind);
          return {
            type: kind.componentType,
            title: read(group, kind.title, ''),
            key: kind.key,
            options,
            validation: false,
            selectedVariantLabel: this.selectedVariant(kind.showSelectedVariantLabel, options),
            variantTypeLabel: kind.variantTypeLabel,
          };
        }),
    );
  }

  variantOptionMapper(options: Json[], { options: selectors }: VariantKind) {
    return this.getVariantOptions(options).map((option) => {
      const { retailPrice, ...fields } = readFields(option, selectors, {
        isSelected: 'isSelected',
        isSelectable: 'isSelectable',
        label: 'label',
        value: 'value',
        image: 'image',
        price: 'price',
        retailPrice: 'retailPrice',
        pk: 'pk',
      });
      return new VariantOption({
        ...fields,
        retailPrice: hasDiscountOnPrice(fields.price, retailPrice) ? retailPrice : undefined,
        extraData: keySelectorMapper(option, selectors.extraData),
      });
    });
  }

  getVariantOptions(options: Json[]) {
    return options.filter((option) => !this.$productDetail.HIDE_OUT_STOCK || option.is_selectable === true);
  }

  selectedVariant(isShown: boolean, options: VariantOption[]) {
    return (isShown && options.findLast(({ isSelected }) => isSelected)?.label) || '';
  }

  imagesMapper(images: Json[]): Product['images'] {
    return images.map((image) => readFields(image, this.$productDetail, { image: 'PRODUCT_IMAGE' }));
  }

  offersMapper(offers: Json[]): Offer[] {
    return offers.map((offer) => readFields(offer, this.$productDetail.OFFER, { label: 'LABEL', value: 'VALUE' }));
  }
}
