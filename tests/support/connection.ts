import NetInfo, { type NetInfoChangeHandler, type NetInfoState } from '@react-native-community/netinfo';

/** Gives what turns the phone's connection off and on, as the system reports it. By itself the package's mock reports nothing. */
export const watchedConnection = () => {
  const watchers = new Set<NetInfoChangeHandler>();
  let state = { isConnected: true } as NetInfoState;
  jest.mocked(NetInfo.addEventListener).mockImplementation((watcher) => {
    watchers.add(watcher);
    watcher(state);
    return () => watchers.delete(watcher);
  });
  return (isConnected: boolean) => {
    state = { isConnected } as NetInfoState;
    for (const watcher of watchers) watcher(state);
  };
};
