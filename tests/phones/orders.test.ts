import { screen } from '@testing-library/react-native/pure';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { press, pressFirst, signIn } from '@/tests/support/nativeSteps';

const phone = onPhone();

const sent = () => phone.shop.requests({ path: '/users/orders/bulk_cancellation_requests/' }).map(({ body }) => body);

const openNewestOrder = async () => {
  await signIn();
  await press('Profil', 'tab');
  await press('Siparişlerim');
  await pressFirst(/^Ödeme Alındı/);
  await screen.findByText('ÖDEME ALINDI');
};

test('a line is cancelled once it has a reason', async () => {
  const { dialogs } = await launch();
  await openNewestOrder();
  await press('Siparişimi İptal Et');
  await press(/501002$/, 'checkbox');
  await press(/^İade ve Geri Gönderim/, 'checkbox');
  await press('ONAYLA');
  expect(dialogs).toMatchObject([
    ['Uyarı', expect.stringContaining('sebebini seçiniz'), [{ text: 'Kapat', style: 'cancel' }], { cancelable: true }],
  ]);

  await press('İptal/İade Nedeni Seçiniz');
  await press('Vazgeçtim');
  await press('ONAYLA');
  await screen.findByText(/^İşleminiz başarıyla/);
  expect(sent()).toMatchObject([{ cancel_order_items: [{ order_item: 501002, reason: 4, cancellation_type: 'cancel' }] }]);
});

test('an edition without partial cancellation sends every line, for the general reason', async () => {
  await launch();
  // Required after the launch, so that it is the running app's.
  require('@/src/themes/themeConfigs/appSettings').appSettings.HAS_PARTIAL_CANCEL_REFUND = false;
  await openNewestOrder();
  await press('Siparişimi İptal Et');
  await press(/^İade ve Geri Gönderim/, 'checkbox');
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);

  await press('ONAYLA');
  await screen.findByText(/^İşleminiz başarıyla/);
  expect(sent()).toMatchObject([{ cancel_order_items: [501001, 501002].map((order_item) => ({ order_item, reason: 1 })) }]);
});
