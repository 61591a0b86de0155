export const favouriteAdd = {
  PK: 'pk',
  PRODUCT_PK: 'product',
  EXTRA_DATA: [],
} as const;
