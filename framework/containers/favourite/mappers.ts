import { keySelectorMapper, read } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Favourite } from './records';

export class FavouriteMappers {
  protected readonly $favouriteAdd = ServiceContainer.get('integrationMaps').favouriteAdd;

  favouriteAddMapper(added: Json): Favourite {
    const { PK, PRODUCT_PK, EXTRA_DATA } = this.$favouriteAdd;
    return { pk: read(added, PK), product: { pk: read(added, PRODUCT_PK), extraData: keySelectorMapper(added, EXTRA_DATA) } };
  }
}
