import { keySelectorMapper, read, readFields, readList } from '@/framework/core/container/records';
import { hasDiscountOnPrice } from '@/framework/core/formatting';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Category, Product, Search, SearchGroup } from './records';

export class SearchMappers {
  protected readonly $search = ServiceContainer.get('integrationMaps').search;
  protected readonly $productList = ServiceContainer.get('integrationMaps').productList;

  searchMapper(body: Json): Search {
    return { groups: this.groupsMapper(readList(body, this.$search.GROUPS)) };
  }

  /** Suggestions of any other kind are left out. */
  groupsMapper(groups: Json[]): SearchGroup[] {
    return groups.flatMap((group): SearchGroup | [] => {
      const type = read(group, this.$search.TYPE);
      const entries = readList(group, this.$search.ENTRIES);
      if (type === 'Category') return { entries: entries.map((entry) => this.categoryMapper(entry)), type };
      if (type === 'Product') return { entries: entries.map((entry) => this.productMapper(entry)), type };
      return [];
    });
  }

  categoryMapper(entry: Json): Category {
    const { CATEGORY } = this.$search;
    return {
      ...readFields(entry, CATEGORY, { id: 'ID', label: 'LABEL' }),
      parentCategories: read(entry, CATEGORY.PARENT_CATEGORIES, []),
      extraData: keySelectorMapper(entry, CATEGORY.EXTRA_DATA),
    };
  }

  productMapper(entry: Json): Product {
    const { PRODUCT } = this.$search;
    const fields = readFields(entry, PRODUCT, {
      type: 'TYPE',
      url: 'URL',
      label: 'LABEL',
      image: 'IMAGE',
      price: 'PRICE',
      retailPrice: 'RETAIL_PRICE',
    });
    return {
      ...fields,
      isCombine: fields.type === this.$productList.PRODUCT.COMBINE_TYPE_PARAMETER,
      hasDiscountOnPrice: hasDiscountOnPrice(fields.price, fields.retailPrice),
      extraData: keySelectorMapper(entry, PRODUCT.EXTRA_DATA),
    };
  }
}
