import { render, screen, waitFor } from '@testing-library/react-native/pure';
import type { ReactElement, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { onPhone } from '@/tests/support/nativeApp';

onPhone();

beforeEach(() => jest.resetModules());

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

test('a modal that iOS keeps from opening, as under a sheet of its own, is seen once that has gone', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { Modal: SystemSheet } = require('react-native');
  const show = (isSheetOpen: boolean, ...modals: ReactElement[]) =>
    screen.rerender(
      <View>
        <SystemSheet visible={isSheetOpen}>
          <Text>A</Text>
        </SystemSheet>
        {modals}
      </View>,
    );
  render(<View />);
  show(true);
  await sees('A');
  show(true, modal('B'));
  show(false, modal('B'));
  await sees('B');
});
