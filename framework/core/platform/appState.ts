import { AppState } from 'react-native';

/** Tells when the app comes to the front and when it leaves; the moment between is no news. Gives back how to stop. */
export const onAppState = (listeners: { active: () => void; background: () => void }) => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background') listeners[state]();
  });
  return () => subscription.remove();
};
