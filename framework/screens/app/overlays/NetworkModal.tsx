import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { type Connected, reachability } from '@/framework/core/platform/reachability';
import { dispatch, useFields } from '@/framework/core/store/hooks';

/** Tells the shopper that the phone is offline, as soon as there is a language to say it in. */
export const NetworkModal = () => {
  const [isConnected, setIsConnected] = useState<Connected>(null);
  const { hasLanguage } = useFields(({ language }) => ({ hasLanguage: language.init }));
  /** A dialog stays until it is answered, so a connection that comes and goes would pile them up. */
  const isUnanswered = useRef(false);

  const notify = useEffectEvent(() => {
    if (isUnanswered.current) return;
    isUnanswered.current = true;
    const { TITLE, DESCRIPTION, BUTTON } = texts().network;
    const tryAgain = async () => {
      isUnanswered.current = false;
      if ((await reachability.check()) === false) notify();
    };
    dispatch(
      showAlert({
        title: Language.translate(TITLE),
        description: Language.translate(DESCRIPTION),
        buttons: [{ text: Language.translate(BUTTON), onPress: tryAgain }],
      }),
    );
  });

  useEffect(() => reachability.watch(setIsConnected), []);
  useEffect(() => {
    if (!hasLanguage) return;
    if (isConnected === false) notify();
    else dispatch(hideAlert());
  }, [isConnected, hasLanguage]);

  return null;
};
