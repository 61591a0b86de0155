export const checkoutGuestLogin = {
  PAGE_TITLE: { tr: 'ÜYE OLMADAN DEVAM ET', en: 'CONTINUE WITHOUT REGISTERING' },
  CONTINUE_WITHOUT_LOGIN: { tr: 'Üye Olmadan Devam Et', en: 'CONTINUE WITHOUT REGISTERING' },
  EMAIL: { tr: 'E-Posta Adresiniz', en: 'Your E-mail Address' },
  PHONE: { tr: 'GSM No', en: 'GSM No' },
  INFO: {
    tr: 'Sipariş bilgileri bu e-posta adresine gönderilecektir.\nDilerseniz alışverişin sonunda üyelik oluşturabilirsiniz.',
    en: 'Order information will be sent to this e-mail address.\nIf you wish, you can create a membership at the end of shopping.',
  },
  CONTINUE: { tr: 'DEVAM ET', en: 'CONTINUE' },
  AGREEMENT_TITLES: {
    MEMBERSHIP: { tr: 'Gizlilik Politikası ve Üyelik Sözleşmesi', en: 'Privacy and Security' },
    KVKK: { tr: 'KVKK', en: 'KVKK' },
  },
} as const;
