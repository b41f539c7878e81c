import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Tells about the connection now and whenever it changes; returns what ends that. */
export function watchConnection(tell: (online: boolean) => void) {
  let wasReachable: boolean | undefined;
  const follow = ({ isConnected, isInternetReachable }: NetworkState) => {
    // Who has just signed in to a café's Wi-Fi comes back from nowhere. That alone means nothing: on many a good
    // line the phone's own check is blocked.
    if (wasReachable === false && isInternetReachable) tell(false);
    wasReachable = isInternetReachable;
    tell(isConnected !== false);
  };
  void getNetworkStateAsync().then(follow, () => tell(true));
  const subscription = addNetworkStateListener(follow);
  return () => subscription.remove();
}
