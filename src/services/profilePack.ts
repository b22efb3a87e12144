import {PROFILE_PACK_LABEL_PREFIX} from '@/constants/buildSettings';
import {gunzip, hmacSha256, openAesGcm} from '@/device/crypto';
import {type SealedPack, sealedPack} from '@/records/startup';
import {bytesOfBase64, bytesOfCharacters, textOfBytes} from '@/utils/bytes';

export const isProfilePackEnvelope = (value: unknown): value is SealedPack =>
  sealedPack.read(value) !== undefined;

/** The bare token, also of an Authorization header. */
const normalizeAuthToken = (header: string) => header.replace('Bearer ', '').trim();

/** The secret's characters are the key as they stand; they are not decoded. */
const deriveKey = (secret: string, token: string, epoch: SealedPack['epoch']) =>
  hmacSha256(
    bytesOfCharacters(secret),
    bytesOfCharacters(`${PROFILE_PACK_LABEL_PREFIX}${normalizeAuthToken(token)}:${epoch}`),
  );

/** Opens the customer record that the back end has sealed for the token that asked for it. */
export async function decryptProfilePack(
  envelope: unknown,
  token: string,
  secret: string,
): Promise<unknown> {
  if (!isProfilePackEnvelope(envelope)) {
    const version = (envelope as {v?: unknown} | null | undefined)?.v;
    throw new Error(`profile-pack: unsupported scheme version "${String(version)}"`);
  }
  if (!secret) {
    throw new Error('profile-pack: missing PROFILE_PACK_ENC_SECRET');
  }
  const sealed = bytesOfBase64(envelope.enc);
  let packed: Uint8Array;
  try {
    packed = await openAesGcm(await deriveKey(secret, token, envelope.epoch), sealed);
  } catch {
    throw new Error('profile-pack: GCM authentication failed');
  }
  return JSON.parse(textOfBytes(await gunzip(packed)));
}
