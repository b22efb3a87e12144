import {hp} from '@/utils/sizing';

// All times are milliseconds.
export const durations = {
  PRIME_TEXT: 1000,
  REVEAL: 1000,
  FAST_REVEAL: 300,
  WELCOME: 800,
  WELCOME_AR: 400,
  SHINE: 1600,
  SHINE_AR: 800,
};

export const delay = {
  REVEAL: 200,
  REVEAL_FORWARD: 10,
  WELCOME: 160,
  WELCOME_AR: 30,
  SHINE: 100,
  SHINE_AR: 15,
};

export const translateY = {PRIME_TEXT: hp(120)};

/** Of the long welcome: when the letters shine, the title rises, and the entrances begin. */
export const stages = [0, durations.SHINE, durations.SHINE + durations.PRIME_TEXT] as const;

/** How long the element at `index` waits for its entrance. */
export const entranceDelay = (index: number, userHasSeen: boolean) =>
  (userHasSeen ? durations.PRIME_TEXT : stages[2]) +
  Math.max(0, index * (delay.REVEAL - index * delay.REVEAL_FORWARD));

const ARABIC_LEAD = 0.65;

/** When the title's letter at `index` fades in and shines, and for how long. */
export function letterTiming(index: number, isArabic: boolean) {
  const turn = index + 1;
  return isArabic
    ? {
        fadeAt: durations.WELCOME * ARABIC_LEAD + turn * delay.WELCOME_AR,
        fadeFor: durations.WELCOME_AR,
        shineAt: durations.SHINE * ARABIC_LEAD + stages[0] + turn * delay.SHINE_AR,
        shineFor: durations.SHINE_AR,
      }
    : {
        fadeAt: turn * delay.WELCOME,
        fadeFor: durations.WELCOME,
        shineAt: stages[0] + turn * delay.SHINE,
        shineFor: durations.SHINE,
      };
}
