import { screen, waitFor } from '@testing-library/react-native/pure';
import { Suspense } from 'react';
import { Platform } from 'react-native';
import type { Json } from '@/framework/core/http/request';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { findTabs, openRoute, running } from '@/tests/support/nativeSteps';

// The parts built on the gesture packages that this edition has switched off. No finger moves here: tests call the handlers.

const phone = onPhone();

test('where a swipe removes basket lines, an opened row is removed', async () => {
  await launch();
  await findTabs();
  require('@/framework/screens/buying/basket/line/basketItemOptions').basketItemOptions.swipeToDelete = true;
  await running.store().actionsOf('basket').addToCart({ pk: 5183 }, 1);
  openRoute('Basket');

  const row = await waitFor(() => screen.UNSAFE_getByProps({ overshootRight: false }));
  row.props.onSwipeableOpen();
  await screen.findByText('Alışveriş sepetiniz boş');
  expect(phone.shop.requests({ method: 'PUT', path: '/baskets/' })).toMatchObject([{ body: { product: 5183, quantity: 0 } }]);
});

test("a bottom sheet takes the screen reader's focus, rests where a drag ends, and closes by the back key", async () => {
  const { pressBackKey } = await launch();
  await findTabs();
  const { SheetPanel } = require('@/framework/ui/kit/overlays/SheetPanel');
  const { sheetState } = require('@/framework/ui/kit/overlays/sheetState');
  const settings = { onChange: jest.fn(), onDismiss: jest.fn(), setMounted() {} };
  const sheet = sheetState(() => settings);
  sheet.snapTo(1);
  const stops = { snapPointsWithClose: [0, 50, 100], maxBottomSheetHeight: 800 };
  const panel = (
    <Suspense>
      <SheetPanel sheet={sheet} stops={stops} bottomInset={0} />
    </Suspense>
  );
  running.store().dispatch(require('@/framework/core/actions/modalView').showModalView(panel));

  const view = await screen.findByTestId('bottomSheet');
  const { sendAccessibilityEvent } = running.reactNative().AccessibilityInfo;
  await waitFor(() => expect(sendAccessibilityEvent).toHaveBeenCalledWith(expect.anything(), 'focus'));

  let detector: Json = view;
  while (!detector.props.gesture) detector = detector.parent;
  detector.props.gesture.handlers.onEnd({ translationY: -300, velocityY: 0 });
  await waitFor(() => expect(settings.onChange).toHaveBeenLastCalledWith(1));

  if (Platform.OS === 'ios') return;
  pressBackKey();
  expect(settings.onDismiss).toHaveBeenCalled();
});
