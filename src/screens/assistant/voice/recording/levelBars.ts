const BARS = 30;

/** How loud it is, from 0 to 255, as bars that are highest in the middle and lean towards the end. */
export function levelBars(loudness: number): number[] {
  const level = Math.min(255, 1000 * loudness);
  return Array.from({length: BARS}, (_, index) => {
    const place = index / BARS;
    const fromMiddle = Math.abs(place - 0.5) * 2;
    const liveliness = 0.8 + Math.random() * 0.4;
    return Math.min(255, level * (1 - fromMiddle) * liveliness * (1 - 0.3 * place));
  });
}
