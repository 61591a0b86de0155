/** @jest-environment jsdom */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Amounts, Discount, type Product } from '@/framework/containers/basket/records';
import { BasketItem } from '@/framework/screens/buying/basket/line/BasketItem';
import { ItemPrice } from '@/framework/screens/buying/basket/line/ItemPrice';
import { ItemQuantityButtons } from '@/framework/screens/buying/basket/line/ItemQuantityButtons';
import { SummaryRows } from '@/framework/screens/buying/basket/SummaryRows';
import { basketViews } from '@/framework/screens/buying/basket/views/basketViews';
import type { SwipeRow } from '@/framework/ui/platform/SwipeRow';
import { renderScreen } from '@/tests/support/renderScreen';

const mockShowSheet = jest.fn();
jest.mock('@expo/react-native-action-sheet', () => ({ useActionSheet: () => ({ showActionSheetWithOptions: mockShowSheet }) }));
jest.mock('@/framework/screens/buying/basket/line/LazySwipeRow', () => ({
  LazySwipeRow: ({ onOpen }: ComponentProps<typeof SwipeRow>) => <input type="button" value="swipe" onClick={onOpen} />,
}));

const basketItem = { id: 7, giftNote: 'Sevgiler' };
const productWith = (fields: object = {}) =>
  ({ pk: 1, name: 'Kırlent', quantity: 2, stock: 5, retailPrice: '500', totalAmount: '1000', basketItem, ...fields }) as Product;
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));

const handleChangeQuantity = jest.fn();
afterEach(() => jest.clearAllMocks());

test('with more pieces than the stock has left, only fewer can be asked for', async () => {
  renderScreen(<ItemQuantityButtons product={productWith({ quantity: 7 })} handleChangeQuantity={handleChangeQuantity} />);
  await press('+');
  await press('−');
  expect(handleChangeQuantity.mock.calls).toEqual([[1, 6, basketItem]]);
});

test.each([
  ['500', null, '1.000,00 TL'],
  ['500', '20', '1.000,00 TL980,00 TL'],
  [null, '20', '980,00 TL'],
])('a line with retail price %s and discount %s shows "%s"', (retailPrice, discountAmount, shown) => {
  const { container } = renderScreen(<ItemPrice product={productWith({ retailPrice, basketItem: { discountAmount } })} />);
  expect(container.textContent).toBe(shown);
});

test('a discount keeps its last zero in the summary', () => {
  const { container } = renderScreen(<SummaryRows basket={{ discounts: [new Discount({ text: 'Yaz', value: '179.90' })] }} />);
  expect(container.textContent).toContain('Yaz-179,90 TL');
});

describe('a swiped line', () => {
  const swipe = async (props: Partial<ComponentProps<typeof BasketItem>>) => {
    renderScreen(
      <BasketItem
        product={productWith()}
        options={{ swipeToDelete: true, openModalForDelete: true }}
        isFavouriteActive
        isInFavourites={false}
        handleChangeQuantity={handleChangeQuantity}
        handleAddToFavourite={async () => true}
        {...props}
      >
        {null}
      </BasketItem>,
    );
    await press('swipe');
  };

  test('goes at once where no question is wanted', async () => {
    await swipe({ options: { swipeToDelete: true, openModalForDelete: false } });
    expect(handleChangeQuantity.mock.calls).toEqual([[1, 0, basketItem]]);
  });

  test.each([
    [true, 1],
    [false, 0],
  ])('moves to the favourites only if they took it (%s)', async (isAdded, removals) => {
    await swipe({ handleAddToFavourite: async () => isAdded });
    await press('Favorilere Taşı');
    expect(handleChangeQuantity).toHaveBeenCalledTimes(removals);
  });

  test.each([
    [{}, /Kırlent ürününü/, ['EVET, ÇIKAR', 'Favorilere Taşı', 'VAZGEÇ']],
    [{ isInFavourites: true }, /favorilerinizde mevcut/, ['EVET, ÇIKAR', 'VAZGEÇ']],
    [{ isFavouriteActive: false }, /Kırlent ürününü/, ['EVET, ÇIKAR', 'VAZGEÇ']],
  ])('asks by the action sheet, whose last choice keeps it: %j', async (favourites, message, options) => {
    await swipe({ deleteModalType: 'actionSheet', ...favourites });
    const [[sheet, answer]] = mockShowSheet.mock.calls;
    expect(sheet).toMatchObject({ message: expect.stringMatching(message), options, cancelButtonIndex: options.length - 1 });

    await act(async () => answer(sheet.cancelButtonIndex));
    expect(handleChangeQuantity).not.toHaveBeenCalled();
  });
});

describe('the views for other layouts', () => {
  const { DiscountOrGiftVoucher, ItemQuantitySelector, SubTotalPrice, SummaryTotalCount, TotalPrice } = basketViews;
  const amounts = new Amounts({
    totalAmount: '1100.50',
    totalProductAmount: '1200.50',
    totalDiscountAmount: '100',
    campaignTotalAmount: '0',
  });

  test.each([
    ['Basket Total2 Product1.200,50 TL', <SubTotalPrice key="" amounts={amounts} quantity={2} />],
    ['Basket Summary1 Product', <SummaryTotalCount key="" totalQuantity={1} />],
    ['Total1.100,50 TL', <TotalPrice key="" amounts={amounts} />],
  ])('show "%s"', (shown, view) => {
    expect(renderScreen(view, { language: 'en' }).container.textContent).toBe(shown);
  });

  test('the quantity list ends at 15', async () => {
    renderScreen(<ItemQuantitySelector product={productWith({ stock: 40 })} handleChangeQuantity={handleChangeQuantity} />);
    await press('Adet: 2');
    expect(screen.queryByText('16')).toBeNull();
    await press('15');
    expect(handleChangeQuantity.mock.calls).toEqual([[1, 15, basketItem]]);
  });

  test("the plain form sends the basket's code", async () => {
    const handleDiscount = jest.fn();
    renderScreen(<DiscountOrGiftVoucher voucherCode="YAZ150" handleDiscount={handleDiscount} />);
    await press('Uygula');
    expect(handleDiscount.mock.calls).toEqual([['YAZ150']]);
  });
});
