import type { KeyboardEvent } from 'react';
import { Text, type TextProps } from './Text';

/** Words inside a sentence that can be pressed, such as the name of an agreement. */
export const TextLink = ({ onPress, ...props }: Omit<TextProps, 'onPress'> & { onPress: () => void }) => {
  // A browser presses only real links by the keyboard.
  const keyboard = {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter') return;
      event.preventDefault();
      onPress();
    },
  };
  return <Text role="link" {...props} {...keyboard} onPress={() => onPress()} />;
};
