import type { Sheets } from '@/framework/ui/styles';

export const forgotPassword = {
  $rules_gridElements: {
    mainContainer: {},
    mainContent: {},
    content: {},
    description: {},
    buttonContainer: {},
    succesViewContainer: {},
    successIcon: {},
    boxTitle: {},
    boxContent: {},
    successButtonContainer: {},
  },
  $rules_navigation: {
    navigationContainer: {},
  },
} satisfies Sheets;
