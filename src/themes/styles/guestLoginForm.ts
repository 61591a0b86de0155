import type { Sheets } from '@/framework/ui/styles';

export const guestLoginForm = {
  $rules_gridElements: {
    container: {},
    closeIconContainer: {},
    closeIcon: {},
    content: {},
    pageTitleContainer: {},
    pageTitle: {},
    infoContainer: {},
    infoIcon: {},
    infoText: {},
    sendButtonContainer: {},
    button: {},
    buttonText: {},
    buttonDisabled: {},
  },
  views: {
    $rules_agreementModal: {
      modal: {},
      safeArea: {},
      pdfHeader: {},
      holder: {},
      closeIcon: {},
      closeIconWrapper: {},
      agreementTitle: {},
      blankPage: {},
    },
    $rules_agreements: {
      marginView: {},
    },
  },
} satisfies Sheets;
