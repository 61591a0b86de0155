export const password = {
  PAGE_TITLE: { tr: 'Şifre Değiştir', en: 'Change Password' },
  OLD_PASSWORD: { tr: 'Eski Şifre', en: 'Old Password' },
  NEW_PASSWORD: { tr: 'Yeni Şifre', en: 'New Password' },
  NEW_PASSWORD_REPEAT: { tr: 'Yeni Şifre Tekrar', en: 'New Password Repeat' },
  CHANGE_BUTTON: { tr: 'KAYDET', en: 'SAVE' },
  SUCCESS_TITLE: { tr: 'ŞİFRENİZ BAŞARIYLA DEĞİŞTİRİLMİŞTİR.', en: 'Your Password Has Been Succesfully Changed' },
  SUCCESS_BUTTON: { tr: 'ANASAYFAYA DEVAM ET', en: 'Continue to Homepage' },
} as const;
