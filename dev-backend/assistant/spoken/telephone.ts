/** Speech as telephones carry it: 8,000 samples a second, whose 8 bits are finer the quieter it is. */
export const TELEPHONE_RATE = 8000;

const BIAS = 132;

export function decode(code: number): number {
  const bits = ~code & 0xff;
  const size = (((bits & 0x0f) << 3) + BIAS) << ((bits & 0x70) >> 4);
  return bits & 0x80 ? BIAS - size : size - BIAS;
}

/** The code whose sample is nearest. */
export const encode = (sample: number): number =>
  CODES.reduce((best, code) =>
    Math.abs(decode(code) - sample) < Math.abs(decode(best) - sample) ? code : best,
  );
const CODES = Array.from({length: 256}, (_, code) => code);
