import type { Sheets } from '@/framework/ui/styles';
import { centred } from '@/src/themes/looks';
import { general } from '@/src/themes/themeConfigs/general';

export const webViewPages = {
  $rules_gridElements: {
    container: { flex: 1 },
    spinner: {
      ...centred,
      position: 'absolute',
      top: 0,
      left: 0,
      width: '100%',
      height: '100%',
      backgroundColor: general.CONTAINER.backgroundColor,
    },
  },
} satisfies Sheets;
