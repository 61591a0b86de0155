/** @jest-environment jsdom */
import { fireEvent, renderHook, screen } from '@testing-library/react';
import { type ComponentType, createElement } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Header, ScrollView, SortByOrder, TabView, TouchableOpacity, View, type ViewProps } from '@/framework/ui/kit';
import { useViewedItems, type ViewReports } from '@/framework/ui/kit/scrolling/useViewedItems';
import { addShadowtoBottom } from '@/src/themes/looks';
import { renderScreen } from '@/tests/support/renderScreen';

test.each<ComponentType<Omit<ViewProps, 'ref'>>>([View, ScrollView])(
  'a view hands its props down, but not what says who or where it is (%#)',
  (Parent) => {
    const Child = jest.fn((_: Record<string, unknown>) => null);
    const onTouchEnd = () => {};
    renderScreen(
      <Parent role="group" aria-label="Elbise" id="dress" onLayout={() => {}} onTouchEnd={onTouchEnd} onTouchStart={undefined}>
        {createElement(Child, { role: 'button', onTouchEnd: 'own', onTouchStart: 'own' })}
      </Parent>,
    );
    expect(Child.mock.lastCall?.[0]).toEqual({ role: 'button', onTouchEnd, onTouchStart: 'own' });
  },
);

test.each([
  [2, -2, 1],
  [3, 0, 0],
  [0, -3, 0],
])('a finger that moves by %d, %d presses a guarded area %d times', (x, y, presses) => {
  const onPress = jest.fn();
  const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } }) as GestureResponderEvent;
  renderScreen(<View />);
  const { props } = renderHook(() => TouchableOpacity({ onPress, preventPressOnDrag: true })).result.current;
  props.onPressIn(at(50, 50));
  props.onPress(at(50 + x, 50 + y));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('seen items are told once, in whole batches, also after the batch size has changed', () => {
  const batches: string[] = [];
  const onViewItems: ViewReports<string>['onViewItems'] = (batch) => batches.push(batch.map(({ item }) => item).join(''));
  const { result, rerender } = renderHook(useViewedItems<string>, { initialProps: { onViewItems } as ViewReports<string> });
  const handler = result.current;
  const see = (keys: string) =>
    handler({ changed: [], viewableItems: [...keys].map((key, index) => ({ key, item: key, index, isViewable: true })) });

  for (const keys of ['abc', 'bcd', 'ab']) see(keys);
  rerender({ onViewItems, itemsPerView: 3 });
  see('defghi');
  rerender({ onViewItems, itemsPerView: 1, onViewableItemsChanged: () => batches.push('own') });
  see('jk');
  expect(batches).toEqual(['ab', 'cd', 'efg', 'own']);
});

const Page = ({ order, tabLabel }: { order?: number; tabLabel?: string }) => order ?? tabLabel;

test('ordered children come by their order, and not at all without one', () => {
  const { container } = renderScreen(
    <SortByOrder>
      <Page order={3} />
      <Page order={1} />
      <Page tabLabel="none" />
      <Page order={0} />
      <Page order={2} />
    </SortByOrder>,
  );
  expect(container.textContent).toBe('123');
});

test('a change of tab is told to the store once', () => {
  const { heard } = renderScreen(
    <TabView>
      <Page tabLabel="Kadın" />
      <Page tabLabel="Erkek" />
    </TabView>,
  );
  for (const name of ['Kadın', 'Erkek', 'Erkek']) fireEvent.click(screen.getByRole('tab', { name }));
  expect(heard).toEqual(['TAB_VIEW_CHANGE']);
});

test.each([
  [3, 'Sepet 3', '3'],
  [0, 'Sepet', ''],
])('the header with %d pieces has the button "%s", which opens the basket', (totalQuantity, name, badge) => {
  const { opened } = renderScreen(<Header />, {
    state: { basket: { basket: { totalQuantity } }, auth: { auth: { user: false } } },
  });
  const button = screen.getByRole('button', { name });
  expect(button.textContent?.replace(/\D/g, '')).toBe(badge);
  fireEvent.click(button);
  expect(opened).toMatchObject([{ name: 'Basket', params: { title: { tr: 'Sepet' } } }]);
});

test('the shadow flag never stays in a style', () => {
  const plain = { margin: 10, shadow: false };
  const shaded = { margin: 10, shadow: true };
  expect(addShadowtoBottom(plain)).toBe(plain);
  expect(addShadowtoBottom(shaded)).toMatchObject({ margin: 10, elevation: 3 });
  expect([plain, shaded]).toEqual([{ margin: 10 }, { margin: 10 }]);
});
