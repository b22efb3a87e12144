import type {OnNetworkReturn} from './types';

export const onNetworkReturn: OnNetworkReturn = listener => {
  window.addEventListener('online', listener);
  return () => window.removeEventListener('online', listener);
};
