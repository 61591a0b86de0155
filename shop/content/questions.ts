import { type Text, t } from '@/shop/values/text';

/** The app's questions, its help topics and the web site's page all show these. */
// biome-ignore format: a question, then its answer
export const TOPICS: { title: Text; questions: [question: Text, answer: Text][] }[] = [
  { title: t('Teslimat', 'Delivery'), questions: [
    [t('Siparişim ne zaman gelir?', 'When will my order arrive?'),
      t('1 - 3 iş gününde.', 'Within 1 to 3 working days.')],
    [t('Kargo ücreti ne kadar?', 'What does delivery cost?'),
      t('1.500 TL ve üzeri siparişlerde ücretsiz, diğerlerinde 49,90 TL.', 'It is free from 1,500 TL, otherwise 49.90 TL.')],
    [t('Kargomu nasıl takip ederim?', 'How do I track my parcel?'),
      t('Siparişiniz yola çıkınca takip bağlantısı sipariş detayında görünür.', 'Once it is under way, the order’s details show a tracking link.')],
  ] },
  { title: t('İade ve Değişim', 'Returns'), questions: [
    [t('İade süresi kaç gün?', 'How long can I return things?'),
      t('Teslimattan sonra 14 gün içinde ücretsiz iade edebilirsiniz.', 'Returns are free for 14 days after delivery.')],
    [t('Işık geçirmez perdeleri iade edebilir miyim?', 'Can I return blackout curtains?'),
      t('Kısaltılmamış ve yıkanmamışsa evet.', 'Yes, if they have been neither shortened nor washed.')],
    [t('Siparişimi iptal edebilir miyim?', 'Can I cancel my order?'),
      t('Kargoya verilene kadar sipariş detayından iptal edebilirsiniz.', 'Yes, from the order’s details, until it has been shipped.')],
  ] },
  { title: t('Ödeme', 'Payment'), questions: [
    [t('Taksit yapabilir miyim?', 'Can I pay in instalments?'),
      t('Kartınıza göre 12 taksite kadar. Seçenekler ürün sayfasında yazar.', 'In up to 12, depending on your card. Each product page lists them.')],
    [t('İndirim kuponumu nasıl kullanırım?', 'How do I use my coupon?'),
      t('Kodu sepetteki kupon alanına yazın.', 'Type its code into the coupon field of the basket.')],
    [t('Faturama nereden ulaşırım?', 'Where is my invoice?'),
      t('Faturanız kesildiğinde sipariş detayında görünür.', 'It appears in the order’s details once it has been issued.')],
  ] },
  { title: t('Üyelik', 'Membership'), questions: [
    [t('Şifremi unuttum, ne yapmalıyım?', 'I forgot my password. What now?'),
      t('Giriş sayfasından yenileyebilirsiniz.', 'You can renew it from the sign-in page.')],
    [t('Üye olmadan alışveriş yapabilir miyim?', 'Can I shop without an account?'),
      t('Evet, e-posta adresiniz ve telefon numaranız yeterli.', 'Yes, your e-mail address and phone number are enough.')],
    [t('Carvelle puanlarım ne kadar geçerli?', 'How long do Carvelle points last?'),
      t('Kazanıldıkları günden itibaren 12 ay.', 'For 12 months from the day you earn them.')],
  ] },
];
