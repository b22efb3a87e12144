/** The player has risen, or a page has come to rest. */
const SETTLED_MS = 400;

/** Keeps work out of the animation that has just begun. Gives the function that cancels it. */
export function afterAnimations(work: () => void) {
  const timer = setTimeout(work, SETTLED_MS);
  return () => clearTimeout(timer);
}
