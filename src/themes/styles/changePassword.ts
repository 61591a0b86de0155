import type { Sheets } from '@/framework/ui/styles';

export const changePassword = {
  $rules_gridElements: {
    mainContainer: {},
    mainContent: {},
    contentWrapper: {},
  },
  $rules_navigation: {
    navigationContainer: {},
  },
} satisfies Sheets;
