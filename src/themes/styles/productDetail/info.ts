import type { Sheets } from '@/framework/ui/styles';

export const info = {
  $rules_store: {
    spinner: {},
    toggleButton: {},
    toggleButtonTitle: {},
    toggleButtonIcon: {},
    searchInputContainer: {},
    searchInput: {},
    searchIcon: {},
    storeItem: {},
    row: {},
    name: {},
    text: {},
    listEmptyText: {},
    icon: {},
    green: {},
    ginger: {},
  },
} satisfies Sheets;

export const infoViews = {
  $rules_paymentOptions: {
    tableContainer: {},
    bankNameWrapper: {},
    tableColumnWidth: {},
    tableRow: {},
    tableText: {},
    tableTextGrayBg: {},
    tableLeftBlock: {},
    tableLeftCell: {},
  },
  $rules_productAccordion: {
    container: {},
    itemHeader: {},
    elementTitle: {},
    elementContent: {},
    row: {},
    elementIcon: {},
    icon: {},
    htmlText: {},
  },
} satisfies Sheets;
