import type {IsOffline, OnNetworkReturn} from './types';

export const onNetworkReturn: OnNetworkReturn = listener => {
  window.addEventListener('online', listener);
  return () => window.removeEventListener('online', listener);
};

export const isOffline: IsOffline = async () => !navigator.onLine;
