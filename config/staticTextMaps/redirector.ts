export const redirector = {
  CONTINUE: { tr: 'DEVAM ET', en: 'Continue' },
  NOTIFICATION_TITLE: { tr: 'Önemli Bildirimlerden Haberdar Olun!', en: 'Be Informed of Important Notifications!' },
  LOCATION_TITLE: { tr: 'Konumunuzu Tanımlayarak Bilgi Alın!', en: 'Get Information by Identifying Your Location!' },
  NOTIFICATION_DESCRIPTION: {
    tr: 'Bildirimleri etkinleştirdiğinizde size; fırsatlar, yeni ürünler, kampanyalar ve teslimatlar hakkında bilgi vereceğiz.',
    en: 'When you enable notifications you; We will provide information about opportunities, new products, campaigns and deliveries.',
  },
  LOCATION_DESCRIPTION: {
    tr: 'Konumunuzu etkinleştirdiğinizde size; özel etkinliklerden, teslim noktalarından ve en yakın olan mağazalar hakkında bilgi vereceğiz.',
    en: 'When you enable your location; We will provide information about special events, pick-up points and the nearest stores.',
  },
} as const;
