import type { Sheets } from '@/framework/ui/styles';

export const customPage = {
  $rules_campaigns: {
    container: {},
    imageContainer: {},
    groupTitle: {},
    image: {},
    infoTitle: {},
    infoText: {},
    continueButton: {},
    shopButton: {},
    shopButtonIcon: {},
  },
  $rules_detailModal: {
    container: {},
    content: {},
    closeButton: {},
    title: {},
    infoContainer: {},
    description: {},
    buttonWrapper: {},
    contentContainer: {},
  },
} satisfies Sheets;
