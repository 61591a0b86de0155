/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { Animated } from 'react-native';
import { SideBar, Sidebar } from '@/src/components/Sidebar';
import { renderScreen } from '@/tests/support/renderScreen';

const categories = ['Kadın', 'Elbise', 'Midi', 'Çiçekli'].map((label, level) => ({
  label,
  level,
  pk: level + 1,
  parentPk: level || null,
  id: level + 101,
  url: `/list-${level}/`,
}));

const openMenu = (user: object | false = false) =>
  renderScreen(<SideBar view={Sidebar} />, { state: { menu: { categories, pending: false }, auth: { auth: { user } } } });
const rows = () => screen.getAllByRole('button').map(({ textContent }) => textContent.replace(/\p{Private_Use}/gu, ''));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('the menu goes three levels deep, where every category opens its list', () => {
  const { opened } = openMenu();
  press('Kadın');
  expect(rows().slice(1)).toEqual(['Geri', 'TÜMÜNÜ GÖR', 'Elbise']);
  press('Elbise');
  press('TÜMÜNÜ GÖR');
  press('Midi');
  expect(rows().slice(1)).toEqual(['ANA SAYFA', 'Geri', 'TÜMÜNÜ GÖR', 'Midi']);
  expect(opened).toMatchObject([
    { name: 'ProductList', params: { title: 'Elbise', filters: [{ category_ids: 102 }] } },
    { name: 'ProductList', params: { title: 'Midi', url: '/list-2/' } },
  ]);

  press('ANA SAYFA');
  expect(rows().slice(1, 4)).toEqual(['FAVORİLER', 'Kadın', 'YENİ ÜRÜNLER']);
});

test('a press during a slide skips no level', () => {
  openMenu();
  // Under test every animation ends at once; this one never does.
  jest.spyOn(Animated, 'timing').mockReturnValueOnce({ start() {}, stop() {}, reset() {} });
  press('Kadın');
  press('Elbise');
  expect(rows().at(-1)).toBe('Elbise');
});

test.each([
  [false, 'FAVORİLER', { name: 'SignIn' }],
  [{ firstName: 'Ayşe' }, 'FAVORİLER', { name: 'Favourite' }],
  [false, 'YENİ ÜRÜNLER', { name: 'ProductList', params: { url: 'yeni-urunler' } }],
  [false, 'DERGİ', { name: 'WebViewPages', params: { webViewUrl: expect.stringMatching(/\/magazines$/) } }],
] as const)('for the shopper %j, "%s" opens %j', (user, row, route) => {
  const { opened } = openMenu(user);
  press(row);
  expect(opened).toMatchObject([route]);
});
