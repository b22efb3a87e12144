import {getRandomValues} from 'expo-crypto';

/** Gives the script runtime the `crypto.getRandomValues` that browsers have. */
export function fillRandomValues() {
  if (!globalThis.crypto?.getRandomValues) {
    Object.defineProperty(globalThis, 'crypto', {value: {getRandomValues}, configurable: true});
  }
}
