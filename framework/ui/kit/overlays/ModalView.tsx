import { type ReactNode, useEffect, useState } from 'react';
import { hideModalView, showModalView } from '@/framework/core/actions/modalView';
import { dispatch } from '@/framework/core/store/hooks';

/** Shows its children above all of the app. They are handed over once: what must change keeps its own state. */
export const ModalView = ({ children }: { children: ReactNode }) => {
  const [content] = useState(children);
  useEffect(() => {
    dispatch(showModalView(content));
    return () => dispatch(hideModalView());
  }, [content]);
  return null;
};
