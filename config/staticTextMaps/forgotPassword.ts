export const forgotPassword = {
  PAGE_TITLE: { tr: 'ŞİFREMİ UNUTTUM', en: 'FORGOT PASSWORD' },
  DESCRIPTION: {
    tr: 'Yeni şifre belirlemek için kayıtlı e-posta adresinizi yazınız. Şifre değiştirme linkini e-posta adresinize göndereceğiz.',
    en: 'Type your registered e-mail address to set a new password. We will send the password change link to your e-mail address.',
  },
  INPUT_TEXT: { tr: 'E-Posta Adresiniz', en: 'Your Email Address' },
  BUTTON_TEXT: { tr: 'ŞİFRE YENİLEME LİNKİ GÖNDER', en: 'Send Password Refresh Link' },
  SUCCESS_TITLE: { tr: 'Şifre yenileme e-postanız gönderildi', en: 'Your Password Refresh Link Sended' },
  SUCCESS_DESC: {
    tr: 'Lütfen e-postanızı kontrol edip yenileme linkine tıklayınız.',
    en: 'Please check your email and click on the renewal link. ',
  },
  SUCCESS_BUTTON_TEXT: { tr: 'ANASAYFAYA DÖN', en: 'Return Homepage' },
} as const;
