import {gcm} from '@noble/ciphers/aes.js';
import {hmac} from '@noble/hashes/hmac.js';
import {sha256} from '@noble/hashes/sha2.js';
import {gunzipSync} from 'fflate';

import {type Crypto, VECTOR_LENGTH} from './types';

export const {hmacSha256, openAesGcm, gunzip}: Crypto = {
  hmacSha256: async (key, message) => hmac(sha256, key, message),
  openAesGcm: async (key, sealed) =>
    gcm(key, sealed.subarray(0, VECTOR_LENGTH)).decrypt(sealed.subarray(VECTOR_LENGTH)),
  gunzip: async packed => gunzipSync(packed),
};
