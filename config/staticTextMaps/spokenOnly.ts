/** Names of the buttons whose words stand nowhere on a screen. */
export const spokenOnly = {
  ABOUT_FAST_CHECKOUT: { tr: 'Hızlı ödeme hakkında', en: 'About fast checkout' },
  AR_VIEW: { tr: 'Artırılmış gerçeklikte gör', en: 'View in augmented reality' },
  CALL: { tr: 'Telefonla ara', en: 'Call' },
  MENU: { tr: 'Menü', en: 'Menu' },
  MY_LOCATION: { tr: 'Konumum', en: 'My location' },
  SEND_EMAIL: { tr: 'E-posta gönder', en: 'Send an e-mail' },
  SEND_MESSAGE: { tr: 'Mesaj gönder', en: 'Send a message' },
  SHOW_PASSWORD: { tr: 'Şifreyi göster', en: 'Show password' },
  TO_TOP: { tr: 'Başa dön', en: 'Back to top' },
} as const;
