import type { Sheets } from '@/framework/ui/styles';

export const accountSettings = {
  $rules_gridElements: {
    container: {},
  },
  views: {
    $rules_anonymizeUser: {
      buttonContainer: {},
      buttonText: {},
    },
  },
} satisfies Sheets;
