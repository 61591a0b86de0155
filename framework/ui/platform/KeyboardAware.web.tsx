import { Fragment } from 'react';

// The browser itself scrolls a focused field into view.
export const KeyboardRoot: typeof import('./KeyboardAware').KeyboardRoot = Fragment;
export { KeyboardAvoidingView as KeyboardRoom, ScrollView as KeyboardAwareScroll } from 'react-native';
