import type { CompletedOrder as Order } from '@/framework/containers/checkout/records';
import type { ProductListRouteState } from '@/framework/containers/productList/routeState';
import { productImage, type ReportedProduct } from '@/plugins/analytics/product';
import { baseUrl, searchUrl } from '@/plugins/analytics/state';
import { splitUrl, stringifySafely } from '@/plugins/analytics/values';

const withoutSlashes = (path: unknown) => stringifySafely(path).replaceAll('/', '');

export const Product = (product: ReportedProduct = {}) => ({
  pid: product.sku,
  pttl: product.name,
  pimg: productImage(product),
  pprc: product.price,
  pmprc: product.retailPrice,
  pcatc: withoutSlashes(product.absolute_url),
  p: 'ProductDetail',
  pbrn: stringifySafely(product.brand),
  ur: baseUrl() + splitUrl(product.url),
});

export const Products = ({ url }: ProductListRouteState) => ({
  p: 'Products',
  pcatc: withoutSlashes(url),
  ur: baseUrl() + splitUrl(url),
});

export const Search = (searchText: unknown, { pagination, category }: ProductListRouteState) => ({
  skw: searchText,
  sresn: pagination.totalCount,
  p: 'Search',
  pcatc: category?.name,
  ur: searchUrl(searchText),
});

export const CompletedOrder = ({ number, amount }: Order) => ({ trid: number, am: amount, p: 'CheckoutSuccess' });
