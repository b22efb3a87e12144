import {base64OfBytes, bytesOfBase64, bytesOfCharacters, joinBytes} from './bytes';

/** Samples a second of all that is said and heard. They are mono, with 16 bits. */
export const VOICE_RATE = 24_000;
const FULL = 32_768;

/**
 * Reads speech as the assistant's socket carries it, piece by piece. One may end in the middle of a sample:
 * without the other half, all that follows would be noise.
 */
export function createSpeechReader() {
  let half = new Uint8Array();
  return (piece: string): Int16Array => {
    const own = bytesOfBase64(piece);
    const bytes = half.length > 0 ? joinBytes(half, own) : own;
    const count = Math.floor(bytes.length / 2);
    half = bytes.slice(2 * count);
    return new Int16Array(bytes.buffer, 0, count);
  };
}

export const base64OfSamples = ({buffer, byteOffset, byteLength}: Int16Array) =>
  base64OfBytes(new Uint8Array(buffer, byteOffset, byteLength));

export function joinSamples(pieces: readonly Int16Array[]): Int16Array {
  const all = new Int16Array(pieces.reduce((length, piece) => length + piece.length, 0));
  let at = 0;
  for (const piece of pieces) {
    all.set(piece, at);
    at += piece.length;
  }
  return all;
}

/** From 0 to 1: the root of the mean square. Every tenth sample is enough for speech. */
export function loudness(samples: Int16Array): number {
  const some = samples.filter((_, index) => index % 10 === 0);
  const sum = some.reduce((all, sample) => all + (sample / FULL) ** 2, 0);
  return some.length && Math.sqrt(sum / some.length);
}

/** The same sound with another number of samples a second: not every microphone has the rate of speech. */
export function resample(samples: Int16Array, from: number, to = VOICE_RATE): Int16Array {
  if (from === to) {
    return samples;
  }
  const step = from / to;
  const last = samples.length - 1;
  return new Int16Array(Math.round(samples.length / step)).map((_, index) => {
    const start = Math.min(Math.floor(index * step), last);
    if (step < 1) {
      const next = samples[Math.min(start + 1, last)] ?? 0;
      return (samples[start] ?? 0) + (next - (samples[start] ?? 0)) * (index * step - start);
    }
    // The mean of all that falls into one new sample, or else high tones would come back as low ones.
    const part = samples.subarray(start, Math.max(start + 1, Math.floor((index + 1) * step)));
    return part.reduce((sum, sample) => sum + sample, 0) / part.length;
  });
}

/** A WAV file of plain samples. */
export function createWavFile(
  data: Uint8Array,
  rate = VOICE_RATE,
  channels = 1,
  bits = 16,
): Uint8Array {
  const file = new Uint8Array(44 + data.length);
  const header = new DataView(file.buffer);
  const frame = (channels * bits) / 8;
  file.set(bytesOfCharacters('RIFF'));
  header.setUint32(4, 36 + data.length, true);
  file.set(bytesOfCharacters('WAVEfmt '), 8);
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, channels, true);
  header.setUint32(24, rate, true);
  header.setUint32(28, rate * frame, true);
  header.setUint16(32, frame, true);
  header.setUint16(34, bits, true);
  file.set(bytesOfCharacters('data'), 36);
  header.setUint32(40, data.length, true);
  file.set(data, 44);
  return file;
}
