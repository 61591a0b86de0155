import type { Sheets } from '@/framework/ui/styles';

export const changeEmail = {
  $rules_gridElements: {
    container: {},
    mainContent: {},
    content: {},
  },
  $rules_navigation: {
    navigationContainer: {},
  },
} satisfies Sheets;
