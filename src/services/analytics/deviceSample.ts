const ALL = 2 ** 32;

/** A number from 0 to 1 that stays the same for a phone, so that a share of the phones can be chosen. */
export function deviceSample(deviceId: string): number {
  if (!deviceId) {
    return Math.random();
  }
  let hash = 0;
  for (let index = 0; index < deviceId.length; index++) {
    hash = (Math.imul(hash, 31) + deviceId.charCodeAt(index)) | 0;
  }
  return (hash >>> 0) / ALL;
}
