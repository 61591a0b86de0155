import { useEffect, useRef } from 'react';
import { announce } from '@/framework/ui/platform/announce';

/** Announces the text when the component mounts and whenever the text changes; with `onlyChanges`, not at the mount. */
export const useAnnouncement = (text: string, onlyChanges = false) => {
  const announced = useRef(onlyChanges ? text : '');
  useEffect(() => {
    if (text && text !== announced.current) announce(text);
    announced.current = text;
  }, [text]);
};
