import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { onAppState } from '@/framework/core/platform/appState';
import { type Connected, reachability } from '@/framework/core/platform/reachability';
import { dispatch, useFields } from '@/framework/core/store/hooks';

/** A phone that wakes up or leaves the Wi-Fi has no connection for a moment, and only a press closes the dialog. */
const GAP = 1500;

/** Whether the connection has been gone for longer than that moment, with the app in front. */
const useIsOffline = () => {
  const [isConnected, setIsConnected] = useState<Connected>(null);
  const [isInFront, setInFront] = useState(true);
  const [isOffline, setOffline] = useState(false);

  useEffect(() => reachability.watch(setIsConnected), []);
  useEffect(() => onAppState({ active: () => setInFront(true), background: () => setInFront(false) }), []);
  useEffect(() => {
    if (isConnected !== false) return setOffline(false);
    // A timer that ends in the background would speak up as soon as the phone wakes.
    if (!isInFront) return;
    const timer = setTimeout(setOffline, GAP, true);
    return () => clearTimeout(timer);
  }, [isConnected, isInFront]);

  return isOffline;
};

/** Tells the shopper that the phone is offline, as soon as there is a language to say it in. */
export const NetworkModal = () => {
  const isOffline = useIsOffline();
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

  useEffect(() => {
    if (!hasLanguage) return;
    if (isOffline) notify();
    else dispatch(hideAlert());
  }, [isOffline, hasLanguage]);

  return null;
};
