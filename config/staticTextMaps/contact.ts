import { settings } from '@/config/settings';

export const contact = {
  PAGE_TITLE: { tr: 'İletişim', en: 'Communication' },
  FULL_NAME: { tr: 'Ad Soyad', en: ' Name Surname' },
  EMAIL: { tr: 'Email', en: 'Email' },
  PHONE: { tr: 'Telefon 05** XXX XXXX', en: 'Telefon 05** XXX XXXX' },
  SUBJECT: { tr: 'Konu Başlığı Seçiniz', en: 'Select Subject Title' },
  MESSAGE: { tr: 'Mesaj', en: 'Message' },
  SUBMIT: { tr: 'GÖNDER', en: 'SUBMIT' },
  SUCCESS_TITLE: { tr: 'TALEBİNİZ ALINMIŞTIR', en: 'Success' },
  SUCCESS_TEXT: {
    tr: 'Müşteri Hizmetleri Temsilcimiz sizinle en kısa zamanda talebinizle ilgili iletişime geçicektir.',
    en: 'Our Customer Service Representative wishes to contact you regarding your request as soon as possible.',
  },
  SUCCESS_BUTTON_TEXT: { tr: 'ANASAYFAYA DEVAM ET', en: 'Move to Homepage' },
  DISAPPROVE: { tr: 'Onaylamıyorum', en: 'Disapprove' },
  APPROVE: { tr: 'Onaylıyorum', en: 'Approve' },
  ORDER_NUMBER: { tr: 'Sipariş No', en: 'Order Number' },
  AMOUNT: { tr: 'Tutar', en: 'Amount' },
  AUTH_ERROR: {
    tr: 'Bu işlemi yapabilmeniz için üye girişi yapmanız gerekmektedir.',
    en: 'In order to perform this action, you must log in as a member.',
  },
  PLACEHOLDERS: {
    FULL_NAME: { tr: 'Ad Soyad', en: 'Name Surname' },
    EMAIL: { tr: 'Email Adresiniz', en: 'Email Address' },
    PHONE: { tr: 'Telefon 05** XXX XXXX', en: 'Telefon 05** XXX XXXX' },
    SUBJECT: { tr: 'Konu Başlığı Seçiniz', en: 'Select Subject Title' },
    ORDER: { tr: 'Sipariş Seçiniz', en: 'Select Order' },
    MESSAGE: { tr: 'Mesaj', en: 'Message' },
    FIRST_NAME: { tr: 'Ad', en: 'First Name' },
    LAST_NAME: { tr: 'Soyad', en: 'Last Name' },
    MAIN_CATEGORY: { tr: 'İlgili Birim', en: 'Main Category' },
    TOPIC: { tr: 'Konu', en: 'Topic' },
    SUB_TOPIC: { tr: 'Detay', en: 'Sub Topic' },
  },
  CONTACT_US_STATIC: {
    CUSTOMER_SERVICE: {
      TITLE: { tr: 'MÜŞTERİ HİZMETLERİ', en: 'Customer Service' },
      CONTENT: {
        tr: 'Müşteri hizmetleri servisimiz Pazartesi-Cumartesi günleri 09:00 - 24:00 arası hizmetinizdedir. Size her konuda yardımcı olmaktan mutluluk duyarız.',
        en: 'Our customer service is at your service between 09:00 - 24:00, Monday-Saturday. We will be happy to assist you in any way.',
      },
      PHONE: { tr: settings.CUSTOMER_SERVICE_PHONE, en: settings.CUSTOMER_SERVICE_PHONE },
      PHONE_LINK: settings.CUSTOMER_SERVICE_PHONE_LINK,
      EMAIL: { tr: settings.CUSTOMER_SERVICE_EMAIL, en: settings.CUSTOMER_SERVICE_EMAIL },
    },
    HEADQUARTER: {
      TITLE: { tr: 'GENEL MÜDÜRLÜK', en: 'HEADQUARTER' },
      ONLINE_DAYS: { tr: 'Pazartesi - Cuma: 9.00 - 18.00', en: 'Monday - Friday: 9.00 - 18.00' },
      OFFLINE_DAYS: { tr: 'Resmi tatillerde kapalıdır.', en: 'It is closed on public holidays.' },
      ADDRESS: { tr: settings.HEADQUARTER_ADDRESS, en: settings.HEADQUARTER_ADDRESS },
      PHONE: { tr: settings.HEADQUARTER_PHONE, en: settings.HEADQUARTER_PHONE },
      PHONE_LINK: settings.HEADQUARTER_PHONE_LINK,
    },
    WHATSAPP_SERVICE: { TITLE: { tr: 'Whatsapp Destek', en: 'Whatsapp Service' }, WHATSAPP_LINK: settings.WHATSAPP_URL },
  },
  KVKK_PRIVACY_CONFIRM: {
    tr: 'Kişisel Verilerin Korunması Kanunu kapsamında yapılan {%bAydınlatma Metnini%b} okudum onaylıyorum.',
    en: 'I have read and approve the {%bInformation Text%b} made within the scope of the Personal Data Protection Law.',
  },
} as const;
