import {Buffer} from 'buffer';

import {gcm} from '@noble/ciphers/aes.js';
import {managedNonce} from '@noble/ciphers/utils.js';
import AsyncStorage from '@react-native-async-storage/async-storage';
import {getRandomBytes} from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

import type {SecretStorage} from './types';

const KEY_NAME = 'storageKey';

/**
 * The phone's protected store takes only short texts. So it keeps the key, and the ordinary storage
 * keeps what the key has sealed.
 */
async function readKey(): Promise<Uint8Array> {
  const stored = await SecureStore.getItemAsync(KEY_NAME);
  if (stored) {
    return Buffer.from(stored, 'base64');
  }
  const key = getRandomBytes(32);
  await SecureStore.setItemAsync(KEY_NAME, Buffer.from(key).toString('base64'));
  return key;
}

let key: Promise<Uint8Array> | undefined;
const cipher = async () =>
  managedNonce(gcm, (length = 12) => getRandomBytes(length))(await (key ??= readKey()));

export const secretStorage: SecretStorage = {
  async getItem(name) {
    const sealed = await AsyncStorage.getItem(name);
    return sealed === null
      ? null
      : Buffer.from((await cipher()).decrypt(Buffer.from(sealed, 'base64'))).toString();
  },
  async setItem(name, value) {
    const sealed = (await cipher()).encrypt(Buffer.from(value));
    await AsyncStorage.setItem(name, Buffer.from(sealed).toString('base64'));
  },
  removeItem: name => AsyncStorage.removeItem(name),
  watch: () => () => {},
};
