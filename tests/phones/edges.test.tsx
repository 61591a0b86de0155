import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native/pure';
import { Platform, StyleSheet, View } from 'react-native';
import type { Json } from '@/framework/core/http/request';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { find, findTabs, openRoute, press, running, signIn } from '@/tests/support/nativeSteps';

// What keeps clear of the system's buttons and of the keyboard. Nothing is laid out here, so the tests read styles.

onPhone();

const KEYBOARD = 300;

const styleOf = (view: Json) => StyleSheet.flatten(view.props.style);
/** A view that isn't `accessible` itself has no role for `getByRole`. */
const viewWithRole = (role: string) => screen.root.find(({ type, props }: Json) => type === 'View' && props.role === role);

const showKeyboard = () =>
  require('react-native-keyboard-controller').useKeyboardState.mockImplementation((select: Json) =>
    select({ isVisible: true, height: KEYBOARD }),
  );
const openSnackBar = () => running.store().dispatch(require('@/framework/core/actions/snackBar').openFailureSnackBar('Stok yok'));

test("tab bar, snack bar and messaging button keep clear of the phone's bottom edge", async () => {
  const { inset, tabBar, snackBar } =
    Platform.OS === 'android' ? { inset: 48, tabBar: 48, snackBar: 48 } : { inset: 34, tabBar: 12, snackBar: 10 };
  await launch({ bottomInset: inset });
  await findTabs();
  expect(styleOf(viewWithRole('tablist'))).toMatchObject({ height: 53 + inset, paddingBottom: tabBar });

  const { bottom, marginBottom } = styleOf(await find(/^Whatsapp/));
  expect(bottom + marginBottom).toBe(85 + inset);

  openSnackBar();
  await waitFor(() => expect(styleOf(viewWithRole('status')).paddingBottom).toBe(snackBar));
});

test('a keyboard gets the room of the tab bar, unless it has no height, as iOS can report', async () => {
  await launch();
  await findTabs();
  const tell = (event: string, height: number) =>
    act(async () => require('react-native').DeviceEventEmitter.emit(event, { endCoordinates: { height } }));
  const hasTabs = () => screen.root.findAll(({ type, props }: Json) => type === 'View' && props.role === 'tablist').length > 0;

  await tell('keyboardDidShow', KEYBOARD);
  expect(hasTabs()).toBe(false);
  await tell('keyboardDidHide', 0);
  await tell('keyboardDidShow', 0);
  expect(hasTabs()).toBe(true);
});

test("the keyboard lifts a dialog's code field, and the snack bar", async () => {
  await launch();
  await signIn();
  showKeyboard();
  openRoute('Notifications');
  fireEvent(await screen.findByLabelText(/E-posta ile/), 'valueChange', true);
  await press('KAYDET');

  // A veil lies absolutely and ignores its parent's padding: the room must be made inside it, under the box.
  const spacer = await screen.findByTestId('keyboardSpacer');
  expect(styleOf(spacer).height).toBe(KEYBOARD);
  let veil: Json = spacer.parent;
  while (veil.type !== 'View') veil = veil.parent;
  expect(styleOf(veil).justifyContent).toBe('center');
  within(veil).getByDisplayValue('');

  openSnackBar();
  await waitFor(() => expect(screen.getAllByTestId('keyboardSpacer')).toHaveLength(2));
});

test('a scroll view keeps its field above the footer, and adds room for the keyboard only where no parent has', async () => {
  jest.resetModules();
  showKeyboard();
  const { KeyboardAwareScroll, KeyboardRoom } = require('@/framework/ui/platform/KeyboardAware');
  const { Modal } = require('@/framework/ui/kit/overlays/Modal');
  render(
    <KeyboardRoom>
      <KeyboardAwareScroll testID="page" />
      <Modal>
        <KeyboardAwareScroll testID="modal" />
      </Modal>
    </KeyboardRoom>,
  );

  const lyingAt = (top: number, height: number) => ({ measureInWindow: (report: Json) => report(0, top, 390, height) });
  for (const { instance } of screen.UNSAFE_root.findAll(({ instance }: Json) => instance?.measureInWindow)) {
    Object.assign(instance, lyingAt(50, 760));
  }
  for (const id of ['page', 'modal']) {
    screen.getByTestId(id).props.onLayout({ nativeEvent: { layout: {} }, currentTarget: lyingAt(100, 590) });
  }

  await waitFor(() =>
    expect(screen.getByTestId('page').props).toMatchObject({ bottomOffset: 120 + 30, extraKeyboardSpace: 30 - KEYBOARD }),
  );
  expect(screen.getByTestId('modal').props).toMatchObject({ bottomOffset: 30, extraKeyboardSpace: 0 });
});

if (Platform.OS === 'android') {
  test('the keyboard closes with the field that it was open for', async () => {
    jest.resetModules();
    const path = 'react-native/Libraries/Components/TextInput/TextInput';
    jest.doMock(path, () => jest.requireActual(path));
    const { TextInput } = require('react-native');
    const { TextField } = require('@/framework/ui/kit/fields/TextField');
    const NativeElement = jest.requireActual('react-native/src/private/webapis/dom/nodes/ReactNativeElement').default;
    render(<TextField label="Ad" />);
    const { instance } = screen.UNSAFE_root.find(({ instance }: Json) => instance?.setNativeProps);
    instance.blur = NativeElement.prototype.blur;
    fireEvent(screen.getByLabelText('Ad'), 'focus');
    expect(TextInput.State.currentlyFocusedInput()).toBe(instance);

    screen.rerender(<View />);
    await waitFor(() => expect(TextInput.State.currentlyFocusedInput()).toBeNull());
  });
}
