import {addNetworkStateListener, getNetworkStateAsync, type NetworkState} from 'expo-network';

import type {IsOffline, OnNetworkReturn} from './types';

/** None while nothing can be reached, such as in a tunnel. */
const networkOf = ({isInternetReachable, type}: NetworkState) =>
  isInternetReachable ? type : undefined;

export const onNetworkReturn: OnNetworkReturn = listener => {
  /** Phones also report how strong the same network is. */
  let last: NetworkState | undefined;
  const events = addNetworkStateListener(state => {
    const network = networkOf(state);
    if (last && network && network !== networkOf(last)) {
      listener();
    }
    last = state;
  });
  getNetworkStateAsync().then(
    state => (last ??= state),
    () => {},
  );
  return () => events.remove();
};

export const isOffline: IsOffline = () =>
  getNetworkStateAsync().then(
    ({isConnected}) => isConnected === false,
    () => false,
  );
