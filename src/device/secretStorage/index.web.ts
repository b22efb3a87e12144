import {base64OfBytes, bytesOfBase64, joinBytes} from '@/utils/bytes';
import {within} from '@/utils/within';

import type {SecretStorage} from './types';

const DATABASE = 'keys';
const ALGORITHM = 'AES-GCM';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The key database failed'));
  });

/**
 * A browser has no protected store, but it can keep a key that no script may read out. What that
 * key has sealed is worthless when copied to another machine.
 */
async function readKey(): Promise<CryptoKey> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(DATABASE);
  const database = await settled(opening);
  const keys = () => database.transaction(DATABASE, 'readwrite').objectStore(DATABASE);

  const stored: unknown = await settled(keys().get(ALGORITHM));
  if (stored instanceof CryptoKey) {
    return stored;
  }
  const key = await crypto.subtle.generateKey({name: ALGORITHM, length: 256}, false, [
    'encrypt',
    'decrypt',
  ]);
  await settled(keys().put(key, ALGORITHM));
  return key;
}

/** A browser's database that has crashed never answers, and neither start nor sign-in could go on. */
const PATIENCE_MS = 10_000;

async function readInTime() {
  const found = await within(readKey(), PATIENCE_MS);
  if (!found) {
    throw new Error('The key database does not answer');
  }
  return found;
}

// A late key is not taken up in this run: a guest's record would replace the customer's.
let key: Promise<CryptoKey> | undefined;
const theKey = () => (key ??= readInTime());

export const secretStorage: SecretStorage = {
  async getItem(name) {
    const sealed = localStorage.getItem(name);
    if (sealed === null) {
      return null;
    }
    const bytes = bytesOfBase64(sealed);
    const opened = await crypto.subtle.decrypt(
      {name: ALGORITHM, iv: bytes.subarray(0, 12)},
      await theKey(),
      bytes.subarray(12),
    );
    return new TextDecoder().decode(opened);
  },
  async setItem(name, value) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const sealed = await crypto.subtle.encrypt(
      {name: ALGORITHM, iv},
      await theKey(),
      new TextEncoder().encode(value),
    );
    localStorage.setItem(name, base64OfBytes(joinBytes(iv, new Uint8Array(sealed))));
  },
  async removeItem(name) {
    localStorage.removeItem(name);
  },
  watch(name, listener) {
    const hear = ({key}: StorageEvent) => key === name && listener();
    window.addEventListener('storage', hear);
    return () => window.removeEventListener('storage', hear);
  },
};
