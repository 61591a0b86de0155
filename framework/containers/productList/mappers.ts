import { type MapRule, ruleEngine } from '@/framework/containers/shared/rules';
import { keySelectorMapper, read, readFields, readList } from '@/framework/core/container/records';
import type { Edition } from '@/framework/core/edition';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { CATEGORY_FILTER } from './filters';
import { ListedProductMappers } from './ListedProductMappers';
import {
  type ApiError,
  type Category,
  type Facet,
  type FacetChoice,
  type ListError,
  Product,
  type ProductList,
  type SortOption,
} from './records';

/** With the lists that an edition may leave out or empty. */
type Section = Omit<Edition['integrationMaps']['productList'], 'ERRORS'> & {
  ERRORS: readonly { STATUS: number; DEFAULT_MESSAGE?: string; MESSAGE_SELECTOR?: string }[];
  REDUCES?: readonly MapRule[];
  FACET: { EXTRA_DATA?: Parameters<typeof keySelectorMapper>[1] };
};

export class ProductListMappers extends ListedProductMappers {
  protected readonly $productList: Section = ServiceContainer.get('integrationMaps').productList;

  productListMapper(body: Json): ProductList {
    const { PRODUCTS, PAGINATION, FACETS, SORTS, CATEGORY, LANDING_PAGE, EXTRA_DATA } = this.$productList;
    return {
      products: this.productMapper(readList(body, PRODUCTS)),
      pagination: readFields(body, PAGINATION, {
        current_page: 'CURRENT_PAGE',
        num_pages: 'NUM_PAGES',
        page_size: 'PAGE_SIZE',
        totalCount: 'TOTAL_COUNT',
      }),
      facets: this.facetsMapper(readList(body, FACETS)),
      sorts: this.sortOptionMapper(readList(body, SORTS)),
      category: this.categoryMapper(read(body, CATEGORY.PROP_NAME)),
      landingPage: readFields(body, LANDING_PAGE, { brand: 'BRAND' }),
      extraData: keySelectorMapper(body, EXTRA_DATA),
    };
  }

  productMapper(products: Json[]): Product[] {
    return products.map((json) => {
      const isCombine = read(json, this.$product.PRODUCT_TYPE) === this.$product.COMBINE_TYPE_PARAMETER;
      const product = new Product({
        ...this.listedFields(json),
        ...readFields(json, this.$product, { inStock: 'IN_STOCK', stock: 'STOCK', isReadyToBasket: 'IS_READY_TO_BASKET' }),
        isCombine,
        priceShow: isCombine && this.$product.COMBINE_PRICE_SHOW,
      });
      return ruleEngine.map(product, this.$productList.REDUCES);
    });
  }

  facetsMapper(facets: Json[]): Facet[] {
    const { FACET, EXCLUDE_FACET_KEYS } = this.$productList;
    return facets
      .filter((facet) => !EXCLUDE_FACET_KEYS.includes(read(facet, FACET.KEY)))
      .map((facet) => {
        const fields = readFields(facet, FACET, { name: 'NAME', key: 'KEY', searchKey: 'SEARCH_KEY' });
        const choices = readList(facet, FACET.DATA);
        return {
          ...fields,
          choices: this.facetChoicesMapper(fields.key === CATEGORY_FILTER ? this.deepest(choices) : choices),
          isVisual: read(facet, FACET.WIDGET_TYPE) === FACET.VISUAL_TYPE,
          extraData: keySelectorMapper(facet, FACET.EXTRA_DATA),
        };
      });
  }

  /** A choice without a value can't be sent to the shop, so it isn't offered. */
  facetChoicesMapper(choices: Json[]): FacetChoice[] {
    return choices
      .filter((choice) => read(choice, this.$productList.FACET.CHOICES.VALUE, '') !== '')
      .map((choice) =>
        readFields(choice, this.$productList.FACET.CHOICES, {
          label: 'LABEL',
          value: 'VALUE',
          quantity: 'QUANTITY',
          isSelected: 'IS_SELECTED',
          hex: 'HEX',
          url: 'URL',
        }),
      );
  }

  sortOptionMapper(sorters: Json[]): SortOption[] {
    const { SORT } = this.$productList;
    return sorters.map((sorter) => ({
      ...readFields(sorter, SORT, { label: 'LABEL', value: 'VALUE', isSelected: 'IS_SELECTED' }),
      extraData: keySelectorMapper(sorter, SORT.EXTRA_DATA),
    }));
  }

  categoryMapper(category: Json): Category {
    const { CATEGORY } = this.$productList;
    return {
      ...readFields(category, CATEGORY, { pk: 'PK', name: 'NAME' }),
      extraData: keySelectorMapper(category, CATEGORY.EXTRA_DATA),
    };
  }

  apiErrorMapper(response: Json): ApiError {
    const row = this.$productList.ERRORS.filter(({ STATUS }) => STATUS === response.status).at(-1);
    return row ? { message: row.DEFAULT_MESSAGE || read(response, row.MESSAGE_SELECTOR ?? ''), status: row.STATUS } : {};
  }

  /** Nothing where the shop didn't respond. */
  productListRejectMapper({ apiError }: Json): ListError | undefined {
    return apiError && { apiError: this.apiErrorMapper(apiError) };
  }

  /** The shop sends the whole way down the category tree; only its last level is offered. */
  private deepest(choices: Json[]) {
    const depthOf = (choice: Json) => Number.parseInt(read(choice, this.$productList.FACET.CHOICES.DEPTH), 10);
    const depth = Math.max(0, ...choices.map((choice) => depthOf(choice) || 0));
    return choices.filter((choice) => depthOf(choice) === depth);
  }
}
