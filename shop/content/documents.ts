/*
 * Holds the agreements and consents that customers are shown, each with a title and a
 * one-paragraph gist in Turkish and English. The entries are plain data in two tables, one for
 * general agreements and one for signing in through the provider, and their keys are field names,
 * so renaming a key changes which field it belongs to. The file part of an entry becomes a path
 * through documentFile.
 */
import { type Text, t } from '@/shop/values/text';

/**
 * The file is a bare name without folder or ending. Entries keep the order in which they are
 * written as long as the keys are names; a key that looks like a whole number would move to the
 * front.
 */
type Documents = Record<string, [file: string, title: Text, gist: Text]>;

/** By their field in the widget, in the order in which they are listed. */
// biome-ignore format: file and title, then what it says
export const AGREEMENTS: Documents = {
  kvkk_mobile_gdpr: ['gdpr', t('Kişisel Verilerin Korunması', 'Protection of Personal Data'),
    t('Adınızı, adresinizi ve iletişim bilgilerinizi yalnızca siparişlerinizi teslim etmek için işleriz.', 'We process your name, address and contact details only to deliver your orders.')],
  kvkk_membership: ['gizlilik', t('Gizlilik Politikası', 'Privacy Policy'),
    t('Bilgilerinizi satmayız; kart bilgilerinizi saklamayız.', 'We do not sell your data and we do not keep your card details.')],
  kvkk_mobile_contact: ['iletisim', t('İletişim İzni', 'Consent to Messages'),
    t('İzin verirseniz kampanyalarımızı e-posta ve SMS ile bildiririz. İzninizi her zaman geri alabilirsiniz.', 'If you agree, we tell you of campaigns by e-mail and SMS. You can withdraw at any time.')],
  kvkk_iade: ['iade', t('İade ve Değişim Koşulları', 'Terms of Return and Exchange'),
    t('Kullanılmamış ürünleri teslimattan sonra 14 gün içinde ücretsiz iade edebilirsiniz.', 'You can return unused products free of charge within 14 days of delivery.')],
  kvkk_mobile_membership: ['uyelik', t('Üyelik Sözleşmesi', 'Membership Agreement'),
    t('Üyelik ücretsizdir ve kişiye özeldir. Hesabınızı dilediğiniz zaman silebilirsiniz.', 'Membership is free and personal. You can delete your account whenever you like.')],
  kvkk_loyalty_membership: ['carvelle', t('Carvelle Üyelik Sözleşmesi', 'Carvelle Membership Agreement'),
    t('Her alışverişte puan kazanırsınız. Puanlar 12 ay geçerlidir; kulüpten ayrılınca silinir.', 'Every purchase earns points. They last 12 months and are deleted when you leave the club.')],
};

// biome-ignore format: as above
export const FAST_SIGN_IN_CONSENTS: Documents = {
  kvkk_uyelik: ['z-uyelik', t('Zuventa ile Üyelik', 'Membership through Zuventa'),
    t('Zuventa ile ilk girişinizde sizin için bir hesap açılır.', 'Your first sign-in with Zuventa opens an account for you.')],
  kvkk_kullanicisozlesmesi: ['z-kullanici', t('Zuventa Kullanıcı Sözleşmesi', 'Zuventa User Agreement'),
    t('Hızlı ödemede ödemenizi Zuventa alır, siparişinizi biz göndeririz.', 'In a fast checkout Zuventa takes the payment and we send the order.')],
  kvkk_acikriza: ['z-acikriza', t('Açık Rıza Metni', 'Explicit Consent'),
    t('Adınızın, e-posta ve teslimat adresinizin bizimle paylaşılmasını kabul edersiniz.', 'You agree that your name, e-mail and delivery address are shared with us.')],
};

/**
 * Expects the first part of an entry, not its key: kvkk_mobile_gdpr has the file "gdpr", which
 * gives documents/gdpr.pdf. The path is relative, with no leading slash.
 */
export const documentFile = (name: string) => `documents/${name}.pdf`;
