import type { Sheets } from '@/framework/ui/styles';

export const currency = {
  $rules_gridElements: {
    container: {},
    content: {},
    titleWrapper: {},
    title: {},
    currencyContainer: {},
    currencyWrapper: {},
  },
} satisfies Sheets;
