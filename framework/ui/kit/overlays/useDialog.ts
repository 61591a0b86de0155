import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { holdFocus } from '@/framework/ui/platform/holdFocus';
import { useBackKey } from './useBackKey';

/**
 * The props that make a view a dialog for as long as the calling component is rendered: the focus goes in and stays there,
 * and the back key closes it. React Native's `Modal` does this by itself; this is for what is rendered without one.
 */
export const useDialog = (onClose: () => void) => {
  const ref = useRef<View>(null);
  useEffect(() => (ref.current ? holdFocus(ref.current) : undefined), []);
  useBackKey(onClose);
  return { ref, role: 'dialog', 'aria-modal': true, onAccessibilityEscape: onClose } as const;
};
