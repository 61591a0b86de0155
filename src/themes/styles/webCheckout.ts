import type { Sheets } from '@/framework/ui/styles';

export const webCheckout = {
  $rules_gridElements: {
    container: {},
    webView: {},
  },
} satisfies Sheets;
