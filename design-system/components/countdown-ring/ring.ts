import {arcPath, arcPoint} from '../base/arc';

/** Holds a number between 0 and 1. A finished countdown may divide 0 by 0: that reads as 0. */
export function clamp01(value: number): number {
  return Number.isFinite(value) ? Math.min(1, Math.max(0, value)) : 0;
}

export function strokeWidth(size: number): number {
  return Math.max(1, Math.round(size * 0.15));
}

/** The path of an arc that starts at the top and runs clockwise. */
export function arcD(cx: number, cy: number, r: number, value: number): string {
  const fraction = clamp01(value);
  if (fraction === 0) {
    return '';
  }
  const circle = {cx, cy, r};
  const top = arcPoint(circle, 0);
  // An arc that ends where it starts draws nothing, and just below 1 the written ends are equal.
  if (fraction > 0.5 && arcPoint(circle, fraction) === top) {
    const half = (to: string) => `A ${r.toFixed(2)} ${r.toFixed(2)} 0 1 1 ${to}`;
    return `M ${top} ${half(arcPoint(circle, 0.5))} ${half(top)}`;
  }
  return arcPath(circle, 0, fraction);
}
