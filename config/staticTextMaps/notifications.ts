export const notifications = {
  PAGE_TITLE: { tr: 'Bildirim Ayarlarım', en: 'Notifications Settings' },
  TITLE: { tr: 'Bildirim Ayarlarım', en: 'Notifications Settings' },
  CONTENT: {
    tr: 'Lütfen size göndereceğimiz kampanya duyurularını nasıl almak ıstediğinizi seçin.',
    en: 'Please choose how you would like to receive the campaign announcements we will send you.',
  },
  SMS: {
    tr: 'Önemli kampanyalardan SMS ile haberdar olmak istiyorum',
    en: 'I want to be informed about important campaigns via SMS',
  },
  EMAIL: {
    tr: 'Önemli kampanyalardan E-posta ile haberdar olmak istiyorum',
    en: 'I want to be informed about important campaigns by e-mail',
  },
  INFO: {
    tr: 'Kampanya için e-posta almasanız bile, siparişleriniz ve üyelik ayarlarınızla ilgili epostaları almaya devam edersiniz.',
    en: 'Even if you do not receive e-mails for the campaign, you will continue to receive e-mails regarding your orders and membership settings.',
  },
  SAVE: { tr: 'KAYDET', en: 'SAVE' },
  SUCCESS: { tr: 'Değişiklikleriniz kaydedildi', en: 'Your changes have been saved ' },
  VERIFICATION_TITLE: { tr: 'DOĞRULAMA', en: 'VERIFICATION' },
  VERIFICATION_DESCRIPTION: {
    tr: 'Lütfen telefon numaranıza gönderilen {%codeLength%} haneli kodu girin',
    en: 'Please enter the {%codeLength%} digit code sent to your phone number',
  },
  VERIFICATION_BUTTON: { tr: 'Gönder', en: 'Send' },
} as const;
