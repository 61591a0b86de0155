import type { Sheets } from '@/framework/ui/styles';

export const elements = {
  $rules_htmlContent: {
    bold: {},
    strong: {},
    td: {},
    th: {},
    baseFont: {},
  },
  $rules_spinner: {
    center: {},
    centerPadding: {},
    centerAbsoluteTransparent: {},
    centerFullHeight: {},
    image: {},
  },
} satisfies Sheets;
