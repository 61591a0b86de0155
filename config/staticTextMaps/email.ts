export const email = {
  PAGE_TITLE: { tr: 'Eposta Değiştir', en: 'Change Email' },
  CHANGE_BUTTON: { tr: 'KAYDET', en: 'Save' },
  NEW_EMAIL: { tr: 'Yeni E-posta', en: 'New Email' },
  NEW_EMAIL_REPEAT: { tr: 'Yeni E-posta Tekrar', en: 'New Email Repeat' },
  PASSWORD: { tr: 'Şifre', en: 'Password' },
  SUCCESS_TITLE: { tr: 'Yeni E-posta Adresinize Mail Gonderildi', en: 'An Email Has Been Sent to Your New Email Address' },
  SUCCESS_CONTENT: {
    tr: 'Girmiş olduğunuz yeni e-posta adresinize gelen bağlantıya tıklayarak e-posta adresinizi doğrulayabilirsiniz',
    en: 'You can verify your e-mail address by clicking on the link sent to your new e-mail address.',
  },
  SUCCESS_BUTTON: { tr: 'Anasayfaya Devam Et', en: 'Continue to Home Page' },
} as const;
