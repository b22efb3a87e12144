// Angles are in turns: 0 is at the top of the circle, and they grow clockwise.
export type Circle = {cx: number; cy: number; r: number};

/** A point of the circle, written as in a path. */
export function arcPoint({cx, cy, r}: Circle, turn: number): string {
  'worklet';
  const angle = (turn - 0.25) * 2 * Math.PI;
  return `${(cx + r * Math.cos(angle)).toFixed(2)} ${(cy + r * Math.sin(angle)).toFixed(2)}`;
}

/** The path of an arc between two turns that lie less than a full turn apart. */
export function arcPath(circle: Circle, start: number, end: number): string {
  'worklet';
  const radius = circle.r.toFixed(2);
  const largeArc = end - start > 0.5 ? 1 : 0;
  return `M ${arcPoint(circle, start)} A ${radius} ${radius} 0 ${largeArc} 1 ${arcPoint(circle, end)}`;
}
