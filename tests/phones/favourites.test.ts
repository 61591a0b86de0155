import { screen, userEvent, within } from '@testing-library/react-native/pure';
import type { Json } from '@/framework/core/http/request';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { AYSE, PASSWORD } from '@/tests/support/shoppers';

const phone = onPhone();

const press = async (name: string, role = 'button') => userEvent.press(await screen.findByRole(role, { name }));
const fill = async (label: string, text: string) => userEvent.paste(await screen.findByLabelText(label), text);

test('a shopper signs in and buys a size of a favourite', async () => {
  await launch();
  await press('Favoriler', 'tab');
  await fill('E-Posta Adresiniz', AYSE);
  await fill('Şifreniz', PASSWORD);
  await press('GİRİŞ YAP');
  await press('Favoriler', 'tab');

  const tile = await screen.findByLabelText('Çiçekli V Yaka Elbise');
  await userEvent.press(within(tile).getByRole('button', { name: 'Sepete Ekle' }));
  await press('M', 'radio');
  await screen.findByRole('radio', { name: 'M', checked: true });
  await userEvent.press(screen.getAllByRole('button', { name: 'Sepete Ekle' }).at(-1) as Json);

  await screen.findByText('Ürün Sepete Eklendi');
  expect(phone.shop.requests({ method: 'POST', path: '/baskets/' })).toMatchObject([{ body: { product: 5183, quantity: 1 } }]);
});
