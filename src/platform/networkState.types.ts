/** A field is null while it is still unknown. */
export type NetworkState = { isConnected: boolean | null; isInternetReachable: boolean | null };
