import {cbc} from '@noble/ciphers/aes.js';
import {md5} from '@noble/hashes/legacy.js';
import {Buffer} from 'buffer';

const KEY_AND_VECTOR = 32 + 16;

/** OpenSSL's key derivation: each block is the digest of the one before, the pass phrase and the salt. */
function deriveKey(passPhrase: string, salt: Uint8Array): Buffer {
  const secret = Buffer.from(passPhrase, 'utf8');
  let all = Buffer.alloc(0);
  let block = Buffer.alloc(0);
  while (all.length < KEY_AND_VECTOR) {
    block = Buffer.from(md5(Buffer.concat([block, secret, salt])));
    all = Buffer.concat([all, block]);
  }
  return all;
}

/** Seals a text as `openssl enc -aes-256-cbc -md md5 -base64` does, with a new salt each time. */
export function sealWithPassPhrase(text: string, passPhrase: string): string {
  const salt = globalThis.crypto.getRandomValues(new Uint8Array(8));
  const derived = deriveKey(passPhrase, salt);
  const cipher = cbc(derived.subarray(0, 32), derived.subarray(32, KEY_AND_VECTOR));
  const sealed = cipher.encrypt(Buffer.from(text, 'utf8'));
  return Buffer.concat([Buffer.from('Salted__'), salt, sealed]).toString('base64');
}
