/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import type { Json } from '@/framework/core/http/request';
import { useCategory } from '@/framework/screens/discovery/category/useCategory';

const women = { pk: 1, level: 0, label: 'Kadın', url: '/kadin/', extraData: {} };
const dresses = { pk: 2, parentPk: 1, level: 1, label: 'Elbise', url: '/kadin/elbise/', extraData: {} };
const mockMenu = { pending: false, categories: [women, dresses] };
const mockReport = jest.fn();

jest.mock('@/framework/core/store/hooks', () => ({
  useFields: (pick: Json) => pick({ menu: mockMenu }),
  actionsOf: () => ({ categoryImpression: mockReport }),
}));
jest.mock('@react-navigation/core', () => ({ useIsFocused: () => true }));

test('see-all rows report their category, and leaves report nothing', () => {
  const screen: Json = { navigation: { navigate: jest.fn() } };
  const { pressSub, seeAll } = renderHook(() => useCategory(screen)).result.current;
  act(() => pressSub(dresses));
  seeAll(women);
  seeAll(dresses);

  expect(mockReport.mock.calls.flat()).toStrictEqual([
    { label: 'Kadın', id: 1, type: 'mainCategory' },
    { label: 'Elbise', id: 2, type: 'subCategory', categoryLabel: 'Elbise' },
  ]);
});
