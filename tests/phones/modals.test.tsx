import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';
import { type ReactElement, type ReactNode, Suspense, use } from 'react';
import { Platform, Text, View } from 'react-native';
import { onPhone } from '@/tests/support/nativeApp';

onPhone();

beforeEach(() => {
  jest.resetModules();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const modal = (name: string, visible = true, inner?: ReactNode) => {
  const { Modal } = require('@/framework/ui/kit/overlays/Modal');
  return (
    <Modal key={name} visible={visible} animationType="slide">
      <Text>{name}</Text>
      {inner}
    </Modal>
  );
};

/** What is rendered, one after the other, and which modals the shopper sees then. Without them the next follows at once. */
type Steps = [tree: () => ReactElement[], seen?: string[]][];

const sees = (...names: string[]) =>
  waitFor(() => expect(screen.queryAllByText(/^[A-C]$/).map(({ props }) => props.children)).toEqual(names));

test.each<[string, Steps]>([
  [
    'that takes the place of another',
    [
      [() => [modal('A')], ['A']],
      [() => [modal('B')], ['B']],
    ],
  ],
  [
    'that opens while another closes',
    [
      [() => [modal('B', false), modal('A')], ['A']],
      [() => [modal('B'), modal('A', false)], ['B']],
    ],
  ],
  [
    'that closes together with the one inside it',
    [
      [() => [modal('A', true, modal('B'))], ['A', 'B']],
      [() => [modal('A', false, modal('B', false))], []],
    ],
  ],
  [
    'that closes round an open one',
    [
      [() => [modal('A', true, modal('B'))], ['A', 'B']],
      [() => [modal('A', false, modal('B'))], []],
    ],
  ],
  ['that closes and opens at once', [[() => [modal('A')], ['A']], [() => [modal('A', false)]], [() => [modal('A')], ['A']]]],
  ['that unmounts before it had its turn', [[() => [modal('A')], ['A']], [() => [modal('B')]], [() => [modal('C')], ['C']]]],
  ['that waits beside an open one', [[() => [modal('A'), modal('B')]], [() => [modal('A', false), modal('B')], ['B']]]],
])('a modal %s is seen when it should be, and leaves nothing behind', async (_case, steps) => {
  render(<View />);
  for (const [tree, seen] of steps) {
    screen.rerender(<View>{tree()}</View>);
    if (seen) await sees(...seen);
  }
});

/** Freezes what it lies beside, as happens to a covered screen. */
const Frost = () => use(forever);
const forever = new Promise<never>(() => {});

test('a modal that iOS keeps from opening, as under a sheet of its own, is tried again with the app in front', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { AppState, Modal: SystemSheet } = require('react-native');
  const show = (isSheetOpen: boolean, isModalOpen: boolean, isFrozen = false) =>
    act(async () =>
      screen.rerender(
        <View>
          <SystemSheet visible={isSheetOpen}>
            <Text>A</Text>
          </SystemSheet>
          <Suspense>
            {isFrozen && <Frost />}
            {modal('B', isModalOpen)}
          </Suspense>
        </View>,
      ),
    );
  render(<View />);
  await show(false, false);
  await show(false, false, true);
  await show(true, false);
  await sees('A');
  AppState.currentState = 'background';
  await show(true, true);
  // Time to close it, and to present it anew.
  for (const wait of [4000, 4000]) act(() => void jest.advanceTimersByTime(wait));
  expect(console.warn).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 1 : 0);
  AppState.currentState = 'active';
  await show(false, true);
  await sees('B');
});

test('a modal whose event comes late is still waited for by the next one', async () => {
  render(<View>{[modal('A')]}</View>);
  await sees('A');
  const words = screen.getByText('A');
  screen.rerender(<View>{[modal('A', false), modal('B')]}</View>);
  fireEvent(words, 'show');
  await sees('B');
});

test('a modal that was open when iOS released its window keeps none from opening in the next one', async () => {
  // Each window presents its own modals. The stand-in for iOS knows only one window, and would refuse the second modal.
  const host = { __esModule: true, default: 'RCTModalHostView' };
  jest.doMock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () => host);
  const { RootTagContext } = require('react-native');
  const start = (rootTag: number, name: string) => render(<RootTagContext value={rootTag}>{modal(name)}</RootTagContext>);
  start(1, 'A');
  await sees('A');
  fireEvent(screen.getByText('A'), 'show');
  start(11, 'B');
  await sees('B');
});
