import type { Sheets } from '@/framework/ui/styles';

export const contact = {
  $rules_gridElements: {
    container: {},
    content: {},
    contactFormContainer: {},
    defaultTextStyle: {},
    boldTextStyle: {},
  },
  $rules_navigation: {
    navigationContainer: {},
  },
  $rules_static: {
    box: {},
    title: {},
    content: {},
    mail: {},
    contanctButtonContainer: {},
    contactButtonText: {},
  },
} satisfies Sheets;
