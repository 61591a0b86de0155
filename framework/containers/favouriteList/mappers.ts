import type { Favourite, FavouriteError } from '@/framework/containers/favourite/records';
import { ruleEngine } from '@/framework/containers/shared/rules';
import { keySelectorMapper, read, readFields, readList } from '@/framework/core/container/records';
import { hasDiscountOnPrice } from '@/framework/core/formatting';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { type FavouriteList, type ListedFavourite, Product } from './records';

export class FavouriteListMappers {
  protected readonly $favourite = ServiceContainer.get('integrationMaps').favourite;

  favouriteMapper(page: Json): FavouriteList {
    return { ...this.paging(page), favourites: this.favoriteItemMap(readList(page, this.$favourite.FAVOURITES)) };
  }

  favoriteItemMap(entries: Json[]): ListedFavourite[] {
    return entries.map((entry) => ({
      pk: read(entry, this.$favourite.PK),
      product: ruleEngine.map(this.productMapper(entry), this.$favourite.PRODUCT.REDUCES),
    }));
  }

  productMapper(entry: Json) {
    const { PRODUCT } = this.$favourite;
    const fields = readFields(entry, PRODUCT, {
      url: 'URL',
      pk: 'PK',
      image: 'IMAGE',
      name: 'NAME',
      retailPrice: 'RETAIL_PRICE',
      price: 'PRICE',
      currency: 'CURRENCY',
      inStock: 'IN_STOCK',
      brand: 'BRAND',
      isReadyToBasket: 'IS_READY_TO_BASKET',
    });
    return new Product({
      ...fields,
      hasDiscountOnPrice: hasDiscountOnPrice(fields.price, fields.retailPrice),
      isCombine: read(entry, PRODUCT.PRODUCT_TYPE) === PRODUCT.COMBINE_TYPE_PARAMETER,
      attributes: keySelectorMapper(entry, PRODUCT.ATTRIBUTES),
      extraData: keySelectorMapper(entry, PRODUCT.EXTRA_DATA),
    });
  }

  /** Only the keys: enough to mark products as favourites. */
  favouriteBasicMapper(page: Json): FavouriteList<Favourite> {
    return { ...this.paging(page), favourites: this.favoriteItemBasicMap(readList(page, this.$favourite.FAVOURITES)) };
  }

  favoriteItemBasicMap(entries: Json[]): Favourite[] {
    const { PK, PRODUCT } = this.$favourite;
    return entries.map((entry) => ({ pk: read(entry, PK), product: { pk: read(entry, PRODUCT.PK) } }));
  }

  favouriteAddRejected(rejection: Json) {
    return this.favouriteRejected(this.$favourite.ERROR.NON_FIELD_ERRORS, rejection);
  }

  favouriteRemoveRejected(rejection: Json) {
    return this.favouriteRejected(this.$favourite.ERROR.DETAIL, rejection);
  }

  favouriteRejected(selector: string, { apiError, validation }: Json): FavouriteError {
    if (!apiError) return { validation, apiError: {} };
    return { validation: {}, apiError: { nonFieldErrors: read(apiError.response?.data, selector, '') } };
  }

  private paging(page: Json) {
    return readFields(page, this.$favourite, { next: 'NEXT', previous: 'PREVIOUS', count: 'COUNT' });
  }
}
