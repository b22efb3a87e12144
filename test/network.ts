import type {IsOffline, OnNetworkReturn} from '@/device/network/types';

const listeners = new Set<() => void>();

export const onNetworkReturn: OnNetworkReturn = listener => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** What a phone tells when it leaves a tunnel, or changes from one network to another. */
export const returnNetwork = () => listeners.forEach(listener => listener());

let isAway = false;
export const isOffline: IsOffline = async () => isAway;

/** Takes the phone into a tunnel, or out of it. */
export const setOffline = (isNow: boolean) => void (isAway = isNow);
