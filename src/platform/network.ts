import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

const isOnline = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected !== false && isInternetReachable !== false;

/** Tells about the connection now and whenever it changes; returns what ends that. */
export function watchConnection(tell: (online: boolean) => void) {
  void getNetworkStateAsync().then(
    (state) => tell(isOnline(state)),
    () => tell(true),
  );
  const subscription = addNetworkStateListener((state) => tell(isOnline(state)));
  return () => subscription.remove();
}
