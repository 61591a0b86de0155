import { ListedProductMappers } from '@/framework/containers/productList/ListedProductMappers';
import type { ProductImage } from '@/framework/containers/productList/records';
import { keySelectorMapper, readFields, readList } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { type CombineDetail, DetailProduct, Product } from './records';

export class CombineDetailMappers extends ListedProductMappers {
  protected readonly $combineDetail = ServiceContainer.get('integrationMaps').combineDetail;
  protected readonly $productDetail = ServiceContainer.get('integrationMaps').productDetail;

  combineMapper(body: Json): CombineDetail {
    return {
      product: this.detailProductMapper(body),
      groupProducts: this.productsMapper(readList(body, this.$combineDetail.GROUP_PRODUCTS)),
    };
  }

  detailProductMapper(body: Json) {
    return new DetailProduct({
      ...readFields(body, this.$productDetail, {
        pk: 'PK',
        url: 'URL',
        baseCode: 'BASE_CODE',
        name: 'NAME',
        price: 'PRICE',
        sku: 'SKU',
        currency: 'CURRENCY',
      }),
      images: this.imagesMapper(readList(body, this.$productDetail.IMAGES)),
      extraData: keySelectorMapper(body, this.$productDetail.EXTRA_DATA),
    });
  }

  imagesMapper(images: Json[]): ProductImage[] {
    return images.map((image) => readFields(image, this.$productDetail, { image: 'PRODUCT_IMAGE' }));
  }

  productsMapper(products: Json[]) {
    return products.map((product) => new Product(this.listedFields(product)));
  }
}
