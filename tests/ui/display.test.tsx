/** @jest-environment jsdom */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { dispatch } from '@/framework/core/store/hooks';
import { action } from '@/framework/core/store/types';
import { Agreements, DiscountBadge, Price, PromotionText, RenderBoldText } from '@/framework/ui/components';
import { WPButton } from '@/src/components/WPButton';
import { renderScreen } from '@/tests/support/renderScreen';

const offers = [{ label: 'A' }, {}, { label: 'C', listing_kwargs: { discounted_total_price: '1039.92' } }];

test.each([
  ['1.299,00 TL', <Price key="padded" price={1299} format={2} currency="try" />],
  ['129 TL', <Price key="whole" price="129.00" format={1} />],
  ['0 TL', <Price key="a gift" price={0} />],
  ['1299.90 EUR', <Price key="as given" price="1299.90" format={0} currency="EUR" />],
  ['A', <PromotionText key="list" offers={offers} />],
  ['AC', <PromotionText key="page" offers={offers} screenType="ProductDetail" />],
  ['A1.039,92 TL', <DiscountBadge key="with a price" product={{ offers, currency: 'try' }} />],
  ['', <DiscountBadge key="without" product={{ offers: offers.slice(0, 2) }} />],
  ['', <PromotionText key="no list" offers={null} />],
  ['', <DiscountBadge key="no list on the badge" product={{ offers: null }} />],
])('prices and offers read "%s"', (words, element) => {
  expect(renderScreen(element).container.textContent.replace(/\p{Private_Use}/gu, '')).toBe(words);
});

test('each bold span is a link, and markers across two lines are none', () => {
  const open = jest.fn();
  const { container } = renderScreen(
    <RenderBoldText text={{ tr: 'A {%bB%b} C {%bD%b} {%bE\nF%b}', en: '' }} clickableText={open} />,
  );
  expect(container.textContent).toBe('A B C D {%bE\nF%b}');
  for (const link of screen.getAllByRole('link')) fireEvent.click(link);
  expect(open).toHaveBeenCalledTimes(2);
});

const documentAt = (url: string) => async () => ({ data: { attributes: { kvkk_iade: { kwargs: { url } } } } });

test.each([
  ['a document', documentAt('https://shop.test/iade.pdf'), 'https://shop.test/iade.pdf'],
  ['a script in place of a document', documentAt('javascript://%0Aalert(1)'), undefined],
  ['no such document', async () => ({ data: '<html>' }), undefined],
  ['a failure', () => Promise.reject(new Error('Network Error')), undefined],
])('the agreement viewer, answered with %s', async (_what, answer, shown) => {
  jest.spyOn(axios, 'get').mockImplementation(answer);
  const { container } = renderScreen(<Agreements agreement="kvkk_iade" />);
  screen.getByRole('progressbar');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(container.querySelector('iframe')?.src).toBe(shown);
});

test('the messaging button keeps out of the way of each page', () => {
  renderScreen(<WPButton />, { state: { checkout: { providers: { error: {} } } } });
  act(() => dispatch(action('INIT_LANGUAGE_FULFILLED')));
  const heightOn = (currentPage?: string) => {
    act(() => dispatch(action('NAVIGATION_CHANGE', { data: { currentPage } })));
    const button = screen.queryByRole('button');
    return button && getComputedStyle(button).bottom;
  };
  const pages = [undefined, 'ProductList', 'Checkout', 'ProductDetail', 'WebViewPages', 'Basket'];
  expect(pages.map(heightOn)).toEqual(['85px', '135px', null, '135px', null, '85px']);
});
