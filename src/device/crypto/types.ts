export type Crypto = {
  hmacSha256: (key: Uint8Array, message: Uint8Array) => Promise<Uint8Array>;
  /** Opens vector, ciphertext and tag in one piece. Rejects what is not genuine. */
  openAesGcm: (key: Uint8Array, sealed: Uint8Array) => Promise<Uint8Array>;
  gunzip: (packed: Uint8Array) => Promise<Uint8Array>;
};

export const VECTOR_LENGTH = 12;
