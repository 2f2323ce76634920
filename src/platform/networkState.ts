/*
 * Reads, watches and refreshes the connection through NetInfo, passing on just the two fields of
 * `NetworkState`.
 */
import { addEventListener, fetch as readState, refresh } from '@react-native-community/netinfo';
import type { NetworkState } from './networkState.types';

export async function readNetworkState(): Promise<NetworkState> {
  const { isConnected, isInternetReachable } = await readState();
  return { isConnected, isInternetReachable };
}

/** Returns a function that unsubscribes. */
export const onConnected = (listener: () => void): (() => void) =>
  addEventListener(({ isConnected }) => {
    // Null, still unknown, doesn't count as connected. The listener can run again without a
    // disconnection in between.
    if (isConnected) listener();
  });

export async function refreshNetworkState(): Promise<void> {
  await refresh();
}
