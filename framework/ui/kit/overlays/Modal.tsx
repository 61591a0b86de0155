import { NavigationRouteContext, useIsFocused } from '@react-navigation/core';
import { use } from 'react';
import { type ModalProps, Modal as NativeModal, Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { announce } from '@/framework/ui/platform/announce';
import { OutsideKeyboardRoom } from '@/framework/ui/platform/KeyboardAware';
import { ModalInTurn } from './ModalInTurn';

const PlatformModal = Platform.OS === 'ios' ? ModalInTurn : NativeModal;

const ModalWindow = ({ children, onShow, ...props }: ModalProps) => (
  <PlatformModal
    statusBarTranslucent
    navigationBarTranslucent
    {...props}
    // On a phone React Native drops a modal's label.
    onShow={(event) => {
      if (props['aria-label']) announce(props['aria-label']);
      onShow?.(event);
    }}
  >
    {/* On iOS a modal lies outside the app's view tree: without a provider of its own, its safe areas stay 0. */}
    <SafeAreaProvider>
      <OutsideKeyboardRoom>{children}</OutsideKeyboardRoom>
    </SafeAreaProvider>
  </PlatformModal>
);

const ScreenModal = ({ visible = true, ...props }: ModalProps) => <ModalWindow {...props} visible={useIsFocused() && visible} />;

/** The app's only modal. Inside a screen it shows only while that screen is focused, so a link never opens under it. */
export const Modal = (props: ModalProps) =>
  use(NavigationRouteContext) ? <ScreenModal {...props} /> : <ModalWindow {...props} />;
