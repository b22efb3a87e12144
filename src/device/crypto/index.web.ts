import {type Crypto, VECTOR_LENGTH} from './types';

const HMAC = {name: 'HMAC', hash: 'SHA-256'};
const AES = 'AES-GCM';

/** The browser's types refuse bytes that threads might share; a copy belongs to us alone. */
const own = (bytes: Uint8Array) => new Uint8Array(bytes);

// Browsers bring all of this: nothing has to be loaded for it.

export const hmacSha256: Crypto['hmacSha256'] = async (secret, message) => {
  const key = await crypto.subtle.importKey('raw', own(secret), HMAC, false, ['sign']);
  return new Uint8Array(await crypto.subtle.sign(HMAC, key, own(message)));
};

export const openAesGcm: Crypto['openAesGcm'] = async (secret, sealed) => {
  const key = await crypto.subtle.importKey('raw', own(secret), AES, false, ['decrypt']);
  const iv = own(sealed.subarray(0, VECTOR_LENGTH));
  const text = own(sealed.subarray(VECTOR_LENGTH));
  return new Uint8Array(await crypto.subtle.decrypt({name: AES, iv}, key, text));
};

export const gunzip: Crypto['gunzip'] = async packed => {
  const inflated = new Blob([own(packed)]).stream().pipeThrough(new DecompressionStream('gzip'));
  return new Uint8Array(await new Response(inflated).arrayBuffer());
};
