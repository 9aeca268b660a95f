import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Tells whether there is a connection, as soon as it is known and after every change. */
export function watchNetworkState(tell: (isConnected: boolean) => void) {
  // A phone that doesn't know counts as connected: the request itself will tell.
  const pass = (state: Partial<NetworkState> | undefined) => tell(state?.isConnected ?? true);
  getNetworkStateAsync().then(pass, () => {});
  addNetworkStateListener(pass);
}
