import { type ReactNode, useEffect } from 'react';
import { Keyboard, View } from 'react-native';

const hidden = { opacity: 0, pointerEvents: 'none' } as const;

/** Hides a long form behind the spinner. Unmounted, it would lose its scroll position with every request. */
export const HiddenWhile = ({ pending, children }: { pending: boolean; children: ReactNode }) => {
  useEffect(() => {
    if (pending) Keyboard.dismiss();
  }, [pending]);
  return (
    // Collapsable, it would move the fields to another native view each time: Android crashes if the screen closes just then.
    <View collapsable={false} aria-hidden={pending} style={pending && hidden}>
      {children}
    </View>
  );
};
