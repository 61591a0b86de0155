import { screen, userEvent, within } from '@testing-library/react-native/pure';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { press, signIn, submitSignIn } from '@/tests/support/nativeSteps';

const phone = onPhone();

test('a shopper signs in and buys a size of a favourite', async () => {
  await launch();
  await press('Favoriler', 'tab');
  await submitSignIn();
  await press('Favoriler', 'tab');

  const tile = await screen.findByLabelText('Çiçekli V Yaka Elbise');
  await userEvent.press(within(tile).getByRole('button', { name: 'Sepete Ekle' }));
  await press('M', 'radio');
  await screen.findByRole('radio', { name: 'M', checked: true });
  await press('Sepete Ekle');

  await screen.findByText('Ürün Sepete Eklendi');
  expect(phone.shop.requests({ method: 'POST', path: '/baskets/' })).toMatchObject([{ body: { product: 5183, quantity: 1 } }]);
});

test('a session that has expired leads from the tab through the sign-in back to it', async () => {
  await launch();
  await signIn();
  phone.shop.expireSessions();
  await press('Favoriler', 'tab');
  await submitSignIn();
  await screen.findByRole('tab', { name: 'Favoriler', selected: true });
  await screen.findByLabelText('Çiçekli V Yaka Elbise');
});
