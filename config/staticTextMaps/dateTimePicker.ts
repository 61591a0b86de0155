export const dateTimePicker = {
  TITLE: { tr: 'Lütfen tarih seçiniz', en: 'Please Select Date' },
  CANCEL_TEXT: { tr: 'İptal', en: 'Cancel' },
  APPLY_TEXT: { tr: 'Tamam', en: 'Apply' },
} as const;
