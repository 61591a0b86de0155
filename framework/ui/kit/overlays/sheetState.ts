import { Keyboard } from 'react-native';

export interface SheetSettings {
  onChange?: (snapIndex: number) => void;
  onDismiss?: () => void;
  setMounted: (isMounted: boolean) => void;
}

export const CLOSED = 0;

/** The stop that a sheet is sent to. It is a store, because the panel renders in the modal layer, out of reach of its owner's props. */
export const sheetState = (settings: () => SheetSettings) => {
  let position = { index: CLOSED, keyboardHeight: 0 };
  const listeners = new Set<() => void>();

  const move = (change: Partial<typeof position>) => {
    position = { ...position, ...change };
    for (const listener of listeners) listener();
  };

  const dismiss = () => {
    if (position.index === CLOSED) return;
    Keyboard.dismiss();
    move({ index: CLOSED, keyboardHeight: 0 });
    settings().onDismiss?.();
  };

  return {
    getPosition: () => position,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    dismiss,
    snapTo(index: number) {
      if (index === CLOSED) return dismiss();
      settings().setMounted(true);
      move({ index });
      settings().onChange?.(index - 1);
    },
    followKeyboard(keyboardHeight: number) {
      if (position.index !== CLOSED) move({ keyboardHeight });
    },
    endSlide() {
      if (position.index === CLOSED) settings().setMounted(false);
    },
  };
};
