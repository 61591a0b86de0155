import { AppState } from 'react-native';

/** Reports foreground and background; "inactive" is ignored. Returns the unsubscribe function. */
export const onAppState = (listeners: { active: () => void; background: () => void }) => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background') listeners[state]();
  });
  return () => subscription.remove();
};
