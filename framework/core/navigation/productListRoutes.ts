/** Product lists of different stacks keep their results apart, each under one of these keys. */
export const ProductListRoutes = {
  HomeProductList: 'HomeProductList',
  SearchProductList: 'SearchProductList',
  CategoryProductList: 'CategoryProductList',
  AppProductList: 'AppProductList',
  ProductList: 'ProductList',
  CategoryPageProductList: 'CategoryPageProductList',
} as const;

export type ProductListRoute = keyof typeof ProductListRoutes;
