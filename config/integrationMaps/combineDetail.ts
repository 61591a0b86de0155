export const combineDetail = {
  GROUP_PRODUCTS: 'group_products',
} as const;
