import type { Sheets } from '@/framework/ui/styles';

export const webViewPages = {
  $rules_gridElements: {
    container: {},
    spinner: {},
  },
} satisfies Sheets;
