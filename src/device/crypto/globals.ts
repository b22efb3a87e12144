import {Buffer} from 'buffer';

import {getRandomValues} from 'expo-crypto';

/** Gives a phone's script runtime `Buffer`, which packages expect, and `crypto.getRandomValues`. */
export function fillCryptoGlobals() {
  globalThis.Buffer ??= Buffer;
  if (!globalThis.crypto?.getRandomValues) {
    Object.defineProperty(globalThis, 'crypto', {value: {getRandomValues}, configurable: true});
  }
}
