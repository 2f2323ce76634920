import type { NetworkState } from './networkState.types';

/** A browser knows only whether it has a connection, not whether that leads anywhere. */
export const readNetworkState = (): Promise<NetworkState> =>
  Promise.resolve({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine });

/** As on phones, a listener that subscribes while connected is called once at the start. */
export function onConnected(listener: () => void): () => void {
  const notify = () => navigator.onLine && listener();
  const initial = setTimeout(notify);
  addEventListener('online', notify);
  return () => {
    clearTimeout(initial);
    removeEventListener('online', notify);
  };
}

export const refreshNetworkState = (): Promise<void> => Promise.resolve();
