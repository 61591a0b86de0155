import type { Sheets } from '@/framework/ui/styles';

export const notifications = {
  $rules_gridElements: {
    container: {},
    content: {},
    notificationsWrapper: {},
    titleContainer: {},
    contentTextWrapper: {},
    contentText: {},
    emailTextWrapper: {},
    smsTextWrapper: {},
    infoTextWrapper: {},
    emailSwitchText: {},
    smsSwitchText: {},
    successText: {},
  },
  views: {
    $rules_smsVerification: {
      modal: {},
      modalContent: {},
      closeIconContainer: {},
      closeIcon: {},
      title: {},
      description: {},
      button: {},
      buttonText: {},
    },
    $rules_splitInput: {
      digitBox: {},
      digitBoxFocused: {},
      codeDigit: {},
      digitsContainer: {},
      hiddenInput: {},
    },
  },
} satisfies Sheets;
