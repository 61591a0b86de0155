import { favouriteList as shared } from '@/framework/containers/favouriteList';
import { FavouriteListMappers } from '@/framework/containers/favouriteList/mappers';
import { Product, type Variant, type VariantOption } from '@/framework/containers/favouriteList/records';
import { read, readFields, readList } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';

/** This shop's favourite tiles show basket offers and the other colours. */
class FavouriteList extends FavouriteListMappers {
  override productMapper(entry: Json) {
    const { OFFERS, VARIANTS } = this.$favourite.PRODUCT;
    const { extraData: _, ...fields } = super.productMapper(entry);
    return new Product({ ...fields, offers: readList(entry, OFFERS), variants: this.variantMapper(readList(entry, VARIANTS)) });
  }

  variantMapper(groups: Json[]): Variant[] {
    const { PRODUCT_VARIANTS, VARIANT_OPTIONS } = this.$favourite.PRODUCT;
    return groups.flatMap((group) =>
      PRODUCT_VARIANTS.map((kind) => ({
        key: read(group, kind.keySelector),
        options: this.variantOptionMapper(readList(group, VARIANT_OPTIONS), kind),
      })),
    );
  }

  variantOptionMapper(options: Json[], kind: { options: Record<keyof VariantOption, string> }): VariantOption[] {
    return options.map((option) =>
      readFields(option, kind.options, {
        inStock: 'inStock',
        isSelectable: 'isSelectable',
        label: 'label',
        pk: 'pk',
        url: 'url',
        image: 'image',
      }),
    );
  }
}

export const favouriteList = { ...shared, model: FavouriteList };
