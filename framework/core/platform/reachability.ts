import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';

/** Null while the phone doesn't know yet. */
export type Connected = boolean | null;

// Only the system's connection state is used, so the package needn't poll a foreign server.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** At its start Android says "not connected" while it doesn't know yet, and also of a connection of a kind unknown to it. */
const connected = ({ type, isConnected }: NetInfoState): Connected => (type === NetInfoStateType.unknown ? null : isConnected);

export const reachability = {
  /** Reports the current connection state, then every change. Returns the unsubscribe function. */
  watch: (listener: (isConnected: Connected) => void) => NetInfo.addEventListener((state) => listener(connected(state))),
  check: async (): Promise<Connected> => connected(await NetInfo.refresh()),
};
