import type { Sheets } from '@/framework/ui/styles';

export const menu = {
  $rules_gridElements: {
    container: {},
    content: {},
    mainContainer: {},
    labelContainer: {},
    labelBarLine: {},
    selectedLanguageLabel: {},
    languageLabel: {},
  },
  views: {
    $rules_menuList: {
      menuTitleWrapper: {},
      menuTitle: {},
      menuTitleIcon: {},
      itemWrapper: {},
      colorfulBackground: {},
      item: {},
      itemText: {},
      icon: {},
    },
  },
  agreements: {
    $rules_agreementItem: {
      modal: {},
      safeArea: {},
      pdfHeader: {},
      holder: {},
      closeIcon: {},
      closeIconWrapper: {},
      agreementTitle: {},
      blankPage: {},
    },
  },
} satisfies Sheets;
