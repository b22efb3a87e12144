/** A rectangle with corners turned by quadratic curves, clockwise from its upper left, as a path. */
export function getRoundedRectPath(
  left: number,
  top: number,
  width: number,
  height: number,
  r: number,
) {
  const right = left + width;
  const bottom = top + height;
  return [
    `M ${left + r} ${top}`,
    `L ${right - r} ${top} Q ${right} ${top} ${right} ${top + r}`,
    `L ${right} ${bottom - r} Q ${right} ${bottom} ${right - r} ${bottom}`,
    `L ${left + r} ${bottom} Q ${left} ${bottom} ${left} ${bottom - r}`,
    `L ${left} ${top + r} Q ${left} ${top} ${left + r} ${top}`,
    'Z',
  ].join(' ');
}

/** About how long that path is. */
export const getPathLength = (width: number, height: number, r: number) =>
  2 * (width - 2 * r) + 2 * (height - 2 * r) + 2 * Math.PI * r;
