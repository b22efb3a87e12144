import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

import {bytesOfBase64} from '@/utils/bytes';

const EXPONENT_SQUARINGS = 16;
/** Names SHA-256 within a signature. */
const DIGEST_NAME = '3031300d060960864801650304020105000420';
const SHORTEST_KEY = 256;

const numberOf = (bytes: Uint8Array) => BigInt(`0x${bytesToHex(bytes)}`);

/**
 * Whether the owner of the key has signed the text, by RSA (PKCS #1 v1.5, SHA-256, exponent 65537).
 * The key is its modulus, the "n" of a JWK.
 */
export function isSignedBy(key: string, text: string, signature: string): boolean {
  const [modulus, signed] = [bytesOfBase64(key), bytesOfBase64(signature)];
  if (modulus.length < SHORTEST_KEY || signed.length !== modulus.length) {
    return false;
  }
  const [limit, value] = [numberOf(modulus), numberOf(signed)];
  let power = value;
  for (let round = 0; round < EXPONENT_SQUARINGS; round++) {
    power = (power * power) % limit;
  }
  const opened = (power * value) % limit;
  const digest = DIGEST_NAME + bytesToHex(sha256(utf8ToBytes(text)));
  const padding = 'ff'.repeat(modulus.length - 3 - digest.length / 2);
  return value < limit && opened === BigInt(`0x0001${padding}00${digest}`);
}
