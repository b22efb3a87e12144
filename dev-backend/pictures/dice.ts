type Choice<T> = readonly [T, ...T[]];

function hash(text: string): number {
  return Array.from(text).reduce(
    (sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 16_777_619) >>> 0,
    2_166_136_261,
  );
}

/** Consecutive numbers take consecutive entries: unlike chance, that never repeats a neighbour. */
export function inTurn<T>(list: Choice<T>, seed: string): T {
  const number = /^\d+$/.test(seed) ? Number(seed) : hash(seed);
  return list[number % list.length] ?? list[0];
}

/** Chance that falls the same way for the same seed. */
export function diceOf(seed: string) {
  let state = hash(seed);
  const between = (from: number, to: number) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return from + (((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32) * (to - from);
  };
  const pick = <T>(list: Choice<T>): T => list[Math.floor(between(0, list.length))] ?? list[0];
  return {between, pick};
}

export type Dice = ReturnType<typeof diceOf>;
