import type { Sheets } from '@/framework/ui/styles';

export const webViewVideo = {
  $rules_gridElements: {
    webView: {},
    prev: {},
    icon: {},
    container: {},
  },
} satisfies Sheets;
