import {createCipheriv, createHmac, randomBytes} from 'node:crypto';
import {gzipSync} from 'node:zlib';

import {PROFILE_PACK_ENC_SECRET, PROFILE_PACK_LABEL_PREFIX} from '@/constants/buildSettings';
import type {SealedPack} from '@/records/startup';

/** Seals a record for the holder of one token. */
export function sealPack(pack: object, token: string, epoch: number): SealedPack {
  const key = createHmac('sha256', PROFILE_PACK_ENC_SECRET)
    .update(`${PROFILE_PACK_LABEL_PREFIX}${token}:${epoch}`)
    .digest();
  const vector = randomBytes(12);
  const cipher = createCipheriv('aes-256-gcm', key, vector);
  const sealed = [cipher.update(gzipSync(JSON.stringify(pack))), cipher.final()];
  const enc = Buffer.concat([vector, ...sealed, cipher.getAuthTag()]).toString('base64');
  return {v: 'v1', epoch, enc};
}
