export const agreements = {
  KVKK_GDPR: {
    tr: 'Kişisel Verilerin İşlenmesi ve Korunması Hakkında Aydınlatma Metni',
    en: 'Information Text on Processing and Protection of Personal Data',
  },
  MEMBERSHIP: { tr: 'Gizlilik ve Güvenlik', en: 'Privacy and Security' },
  MOBILE_CONTACT: {
    tr: 'Kişisel Verilerin İşlenmesi ve Korunması Hakkında Aydınlatma Metni',
    en: 'Information Text on Processing and Protection of Personal Data',
  },
  KVKK_RETURN: { tr: 'Teslimat Koşulları', en: 'Delivery Conditions' },
  MOBILE_MEMBERSHIP: { tr: 'Üyelik Sözleşmesi', en: 'Membership Agreement' },
  LOYALTY_MEMBERSHIP: { tr: 'Belisa Nilo Carvelle Sözleşmesi', en: 'Belisa Nilo Carvelle Agreement' },
  AGREEMENTS: { tr: 'SÖZLEŞMELER', en: 'AGREEMENTS' },
} as const;
