import NetInfo from '@react-native-community/netinfo';

/** Null while the phone doesn't know yet. */
export type Connected = boolean | null;

// Only the system's connection state is used, so the package needn't poll a foreign server.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const reachability = {
  /** Reports the current connection state, then every change. Returns the unsubscribe function. */
  watch: (listener: (isConnected: Connected) => void) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected)),
  check: async (): Promise<Connected> => (await NetInfo.refresh()).isConnected,
};
