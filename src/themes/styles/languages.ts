import type { Sheets } from '@/framework/ui/styles';

export const languages = {
  $rules_gridElements: {
    container: {},
    content: {},
    titleWrapper: {},
    title: {},
    languagesContainer: {},
    languageWrapper: {},
  },
} satisfies Sheets;
