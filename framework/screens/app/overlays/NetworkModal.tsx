import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { type Connected, reachability } from '@/framework/core/platform/reachability';
import type { AlertOptions } from '@/framework/core/store/appSlices';
import { dispatch, useFields } from '@/framework/core/store/hooks';

/** Tells the shopper that the phone is offline, as soon as there is a language to say it in. */
export const NetworkModal = () => {
  const [isConnected, setIsConnected] = useState<Connected>(null);
  const { hasLanguage, asked } = useFields(({ language, alert }) => ({
    hasLanguage: language.init,
    asked: alert.visible ? alert.options : undefined,
  }));
  /** A dialog stays until it is answered, so a connection that comes and goes would pile them up. */
  const unanswered = useRef<AlertOptions>(undefined);

  const notify = useEffectEvent(() => {
    if (unanswered.current) return;
    const { TITLE, DESCRIPTION, BUTTON } = texts().network;
    const tryAgain = async () => {
      unanswered.current = undefined;
      if ((await reachability.check()) === false) notify();
    };
    unanswered.current = {
      title: Language.translate(TITLE),
      description: Language.translate(DESCRIPTION),
      buttons: [{ text: Language.translate(BUTTON), onPress: tryAgain }],
    };
    dispatch(showAlert(unanswered.current));
  });

  useEffect(() => reachability.watch(setIsConnected), []);
  useEffect(() => {
    // On Android a new dialog takes the place of the open one, which then is never answered.
    if (asked && asked !== unanswered.current) unanswered.current = undefined;
  }, [asked]);
  useEffect(() => {
    if (!hasLanguage) return;
    if (isConnected === false) notify();
    else dispatch(hideAlert());
  }, [isConnected, hasLanguage]);

  return null;
};
