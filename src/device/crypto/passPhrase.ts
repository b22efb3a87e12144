import {cbc} from '@noble/ciphers/aes.js';
import {md5} from '@noble/hashes/legacy.js';

import {base64OfBytes, bytesOfText, joinBytes} from '@/utils/bytes';

const DIGEST = 16;

/** OpenSSL's key derivation: each digest is that of the one before, the pass phrase and the salt. */
function deriveKey(passPhrase: string, salt: Uint8Array) {
  const secret = bytesOfText(passPhrase);
  let all = new Uint8Array(0);
  for (let digest = 0; digest < 3; digest += 1) {
    all = joinBytes(all, md5(joinBytes(all.subarray(-DIGEST), secret, salt)));
  }
  return {key: all.subarray(0, 2 * DIGEST), vector: all.subarray(2 * DIGEST)};
}

/** Seals a text as `openssl enc -aes-256-cbc -md md5 -base64` does, with a new salt each time. */
export function sealWithPassPhrase(text: string, passPhrase: string): string {
  const salt = globalThis.crypto.getRandomValues(new Uint8Array(8));
  const {key, vector} = deriveKey(passPhrase, salt);
  const sealed = cbc(key, vector).encrypt(bytesOfText(text));
  return base64OfBytes(joinBytes(bytesOfText('Salted__'), salt, sealed));
}
