import type { Sheets } from '@/framework/ui/styles';

export const zuventa = {
  $rules_checkout: {
    container: {},
    webView: {},
    headerBodyContainer: {},
  },
  $rules_paymentButton: {
    buttonWrapper: {},
    buttonText: {},
    button: {},
    disabled: {},
    whiteBox: {},
    redDot: {},
    validationText: {},
    infoIconButton: {},
    infoIcon: {},
    modalContainer: {},
    modalContent: {},
    closeIcon: {},
    modalText: {},
  },
  $rules_signInButton: {
    button: {},
    buttonText: {},
    whiteBox: {},
    redDot: {},
    disabled: {},
  },
} satisfies Sheets;
