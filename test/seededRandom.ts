/** Picks from lists; the same seed gives the same picks, so a failing sequence can be run again. */
export function seededPicker(seed: number) {
  let state = seed * 7919 + 1;
  return <Entry>(entries: readonly Entry[]): Entry => {
    state = (state * 48_271) % 2_147_483_647;
    return entries[Math.floor(state / 8) % entries.length]!;
  };
}
