import NetInfo from '@react-native-community/netinfo';

/** Null while the phone doesn't know yet. */
export type Connected = boolean | null;

// Only the phone's own word counts here, so the package needn't keep calling a foreign server to test it.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const reachability = {
  /** Tells how it is now, and then every change. Gives back how to stop. */
  watch: (listener: (isConnected: Connected) => void) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected)),
  check: async (): Promise<Connected> => (await NetInfo.refresh()).isConnected,
};
