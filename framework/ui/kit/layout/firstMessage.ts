import { createContext, type RefCallback, type RefObject, use, useEffect, useState } from 'react';
import { Keyboard, type Text as NativeText, type ScrollView, type View } from 'react-native';

/** The messages on show in the enclosing `Content`. */
export const ShownMessages = createContext(new Set<NativeText>());

/** Goes on the text of a message. */
export const useShownMessage = (): RefCallback<NativeText> => {
  const shown = use(ShownMessages);
  return (message) => {
    if (!message) return;
    shown.add(message);
    return () => void shown.delete(message);
  };
};

/** React Native's types lack what its scroll view can do. */
type Scroller = ScrollView & Pick<View, 'measureInWindow'> & { getInnerViewRef(): View | null | undefined };

const frameOf = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<{ top: number; bottom: number }>((resolve) =>
    view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height })),
  );

/** What must show above a message: its field, with the label. */
const FIELD_HEIGHT = 120;

const scrollToFirst = async (scroller: Scroller | null, messages: Set<NativeText>) => {
  const content = scroller?.getInnerViewRef();
  if (!scroller || !content || !messages.size) return;
  const [frame, start, ...places] = await Promise.all([scroller, content, ...messages].map(frameOf));
  const first = places.sort((one, other) => one.top - other.top)[0];
  if (!frame || !start || !first) return;

  const keyboardTop = Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined;
  const isInView = first.top >= frame.top && first.bottom <= Math.min(frame.bottom, keyboardTop ?? frame.bottom);
  if (!isInView) scroller.scrollTo({ y: Math.max(0, first.top - start.top - FIELD_HEIGHT), animated: true });
};

const scrolls = new Set<() => void>();

/** Brings the first message of the form on show into view. Call it with the render that has the messages. */
export const showFirstMessage = () =>
  requestAnimationFrame(() => {
    for (const scroll of scrolls) scroll();
  });

/** For a `Content`: what it hands down as `ShownMessages`. */
export const useShownMessages = (scroller: RefObject<ScrollView | null>) => {
  const [shown] = useState(() => new Set<NativeText>());
  useEffect(() => {
    const scroll = () => void scrollToFirst(scroller.current as Scroller | null, shown);
    scrolls.add(scroll);
    return () => void scrolls.delete(scroll);
  }, [scroller, shown]);
  return shown;
};
