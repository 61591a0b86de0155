import type { Sheets } from '@/framework/ui/styles';

export const landingPageDetail = {
  $rules_gridElements: {
    container: {},
    content: {},
    imageWrapper: {},
    image: {},
    labelWrapper: {},
    label: {},
    icon: {},
    showMoreWrapper: {},
    showMoreIcon: {},
    showMoreText: {},
    descriptionWrapper: {},
    title: {},
    description: {},
  },
} satisfies Sheets;
