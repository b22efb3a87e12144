const RATE = 44_100;
const PITCH = 880;
const FADE = 500;

/** A short tone that says: speak now. */
export const BEEP = {
  rate: RATE,
  samples: () =>
    new Int16Array(RATE / 5).map((_, index, {length}) => {
      const envelope = Math.min(1, index / FADE, (length - index) / FADE);
      return Math.sin((2 * Math.PI * PITCH * index) / RATE) * 32_767 * envelope;
    }),
};
