import type {KeepScreenOn} from './types';

let lock: Promise<WakeLockSentinel> | undefined;

export const keepScreenOn: KeepScreenOn = isOn => {
  if (!isOn) {
    lock?.then(held => held.release()).catch(() => {});
    lock = undefined;
  } else if ('wakeLock' in navigator) {
    lock ??= navigator.wakeLock.request('screen');
    lock.catch(() => {});
  }
};
