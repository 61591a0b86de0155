import type { Sheets } from '@/framework/ui/styles';

export const redirectorPage = {
  $rules_gridElements: {
    container: {},
    top: {},
    bottom: {},
    icon: {},
    title: {},
    description: {},
    button: {},
    buttonText: {},
  },
} satisfies Sheets;
