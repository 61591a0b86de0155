import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requireList } from '@/framework/containers/shared/requireField';

/** The request for which of these products are favourites. */
export const statusQuery = (productPks: number[]) => productPks.map((pk) => `product_id=${pk}&`).join('');

/** Bare requests, reached by their dispatch paths: each caller says its own steps around them. */
export class FavouriteActions extends ContainerActions {
  private readonly headers = { referer: this.$urls.BASE_URL + this.$urls.FAVOURITE };

  _addToFavourite = (productPk: number) =>
    this.request({ method: 'POST', url: this.$urls.FAVOURITE, data: { product: productPk }, headers: this.headers });

  _removeFromFavourite = (favouritePk: number) =>
    this.request({ method: 'DELETE', url: `${this.$urls.FAVOURITE}${favouritePk}/`, headers: this.headers });

  _fetchFavouriteStatus = async (query: string, limit: number) =>
    requireList(await this.request({ url: `${this.$urls.FAVOURITE}?limit=${limit}&${query}` }), 'results');
}
