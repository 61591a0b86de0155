import { Fragment } from 'react';

type Port = typeof import('./KeyboardAware');

// The browser itself scrolls a focused field into view.
export const KeyboardRoot: Port['KeyboardRoot'] = Fragment;
export const KeyboardSpacer: Port['KeyboardSpacer'] = () => null;
export const OutsideKeyboardRoom: Port['OutsideKeyboardRoom'] = Fragment;
export { KeyboardAvoidingView as KeyboardRoom, ScrollView as KeyboardAwareScroll } from 'react-native';
