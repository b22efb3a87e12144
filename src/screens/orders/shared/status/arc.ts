const GAP = 12;
export const CENTRE = 80;
const RADIUS = 74;

/** Degrees clockwise from twelve o'clock. */
function pointAt(degrees: number) {
  const angle = ((degrees - 90) * Math.PI) / 180;
  return {x: CENTRE + RADIUS * Math.cos(angle), y: CENTRE + RADIUS * Math.sin(angle)};
}

/** One segment for each step, and the turn that brings the first one to nine o'clock. */
export function arcOf(count: number) {
  const sweep = 360 / (count || 4) - GAP;
  const segments = Array.from({length: count}, (_, index) => {
    const start = pointAt(index * (sweep + GAP));
    const end = pointAt(index * (sweep + GAP) + sweep);
    const isLarge = sweep > 180 ? 1 : 0;
    const path = ['M', end.x, end.y, 'A', RADIUS, RADIUS, 0, isLarge, 0, start.x, start.y];
    return {start, end, path: path.join(' ')};
  });
  return {segments, turn: count === 4 ? 270 - sweep / 2 : -90};
}
