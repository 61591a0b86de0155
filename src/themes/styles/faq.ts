import type { Sheets } from '@/framework/ui/styles';

export const faq = {
  $rules_gridElements: {
    container: {},
    content: {},
    iconsContainer: {},
    iconButton: {},
    iconMedium: {},
    iconNormal: {},
    iconSmall: {},
    arrowIcon: {},
    iconTiny: {},
    faqContainer: {},
    categoryItem: {},
    categoryTitle: {},
    itemContainer: {},
    questionContainer: {},
    question: {},
    iconContainer: {},
    answerContainer: {},
    searchContainer: {},
    searchInput: {},
    notFoundText: {},
  },
} satisfies Sheets;
