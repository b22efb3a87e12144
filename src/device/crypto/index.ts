import {gcm} from '@noble/ciphers/aes.js';
import {hmac} from '@noble/hashes/hmac.js';
import {sha256} from '@noble/hashes/sha2.js';
import {Buffer} from 'buffer';
import {gunzipSync} from 'fflate';

const VECTOR_LENGTH = 12;

export const bytesOfBase64 = (text: string): Uint8Array => Buffer.from(text, 'base64');
/** One byte for each character. */
export const bytesOfCharacters = (text: string): Uint8Array => Buffer.from(text, 'latin1');
export const textOfBytes = (bytes: Uint8Array): string => Buffer.from(bytes).toString('utf8');

export const hmacSha256 = (key: Uint8Array, message: Uint8Array): Uint8Array =>
  hmac(sha256, key, message);

/** Opens what AES-GCM has sealed: vector, ciphertext and tag in one piece. Throws when it is not genuine. */
export const openAesGcm = (key: Uint8Array, sealed: Uint8Array): Uint8Array =>
  gcm(key, sealed.subarray(0, VECTOR_LENGTH)).decrypt(sealed.subarray(VECTOR_LENGTH));

export const gunzip = (packed: Uint8Array): Uint8Array => gunzipSync(packed);
