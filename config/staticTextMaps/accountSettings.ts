export const accountSettings = {
  ANONYMIZE_USER_BUTTON_TEXT: { tr: 'Üyeliği İptal Et', en: 'Cancelled Account' },
  ANONYMIZE_USER_CONFIRM_TITLE: { tr: 'Üyelik İptali', en: 'Account Cancellation' },
  ANONYMIZE_USER_CONFIRM_DESC: {
    tr: 'Üyeliğiniz iptal olacak emin misiniz ?',
    en: 'Are you sure your membership will be cancelled?',
  },
  ANONYMIZE_USER_CONFIRM_CANCEL: { tr: 'Hayır', en: 'No' },
  ANONYMIZE_USER_CONFIRM_ACCEPT: { tr: 'Evet', en: 'Yes' },
  ANONYMIZE_USER_SUCCEEDED: { tr: 'Üyeliğiniz iptal edildi.', en: 'Your membership has been cancelled.' },
  ANONYMIZE_USER_SUCCEEDED_ACCEPT: { tr: 'Tamam', en: 'OK' },
} as const;
