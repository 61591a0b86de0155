import type { FrameLocator, Page } from '@playwright/test';

export const CARDS = { paid: '4000 0000 0000 0001', refused: '4000 0000 0000 0002', bank: '4000 0000 0000 0003' };

/** The shop's checkout page and the outside pages round it, in a tab or in the app's web view, in either language. */
export const checkoutPage = (view: Page | FrameLocator) => {
  const field = (tr: string, en: string) => view.getByLabel(new RegExp(`^(${tr}|${en})$`));
  const press = (tr: string, en: string) => view.getByRole('button', { name: new RegExp(`^(${tr}|${en})$`) }).click();
  const goOn = () => press('Devam Et', 'Continue');
  const placeOrder = async () => {
    await view.getByRole('checkbox').check();
    await press('Siparişi Tamamla', 'Place Order');
  };

  return {
    /** What went wrong. */
    alert: view.getByRole('alert'),

    /** The page's own first step, for whoever is neither signed in nor an accepted guest. */
    async enterAsGuest(email = 'misafir@example.com') {
      await field('E-posta', 'E-mail').fill(email);
      await field('Telefon', 'Phone').fill('05001112233');
      await view.getByRole('checkbox').check();
      await press('Üye Olmadan Devam Et', 'Continue as Guest');
    },

    /** For an account with addresses. */
    async chooseAddress(title = 'Ev') {
      await field('Teslimat adresi', 'Delivery address').selectOption({ label: title });
      await goOn();
    },

    /** For guests and accounts without addresses. */
    async enterAddress() {
      await field('Adres başlığı', 'Address title').fill('Ev');
      await field('Ad', 'First name').fill('Deniz');
      await field('Soyad', 'Last name').fill('Yılmaz');
      await field('Telefon', 'Phone').fill('05001112233');
      await field('İl', 'City').selectOption({ label: 'İzmir' });
      await field('İlçe', 'Township').selectOption({ label: 'Konak' });
      await field('Mahalle', 'District').selectOption({ label: 'Alsancak' });
      await field('Açık adres', 'Street address').fill('Gül Sok. No: 1');
      await goOn();
    },

    async chooseDelivery(carrier = 'Örnek Kargo') {
      await view.getByRole('radio', { name: carrier }).check();
      await goOn();
    },

    async payByCard(card: keyof typeof CARDS = 'paid') {
      await field('Kart üzerindeki isim', 'Name on card').fill('Deniz Yılmaz');
      await field('Kart numarası', 'Card number').fill(CARDS[card]);
      await field('Son kullanma tarihi', 'Expiry date').fill('12/99');
      await field('Güvenlik kodu', 'Security code').fill('123');
      await placeOrder();
    },

    async payOnDelivery() {
      await view.getByRole('radio', { name: /Kapıda Ödeme|Pay on Delivery/ }).check();
      await placeOrder();
    },

    confirmAtBank: () => press('Ödemeyi Onayla', 'Confirm Payment'),
    declineAtBank: () => press('Ödemeyi Reddet', 'Decline Payment'),
    payAtZuventa: () => press('Öde', 'Pay'),
    agreeAtZuventa: () => press('İzin Ver', 'Allow'),
  };
};
