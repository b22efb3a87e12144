type Point = readonly [x: number, y: number];

/** Half of the pen's width: as slim as the icons of the app's kit. */
const NIB = 0.75;

const round = (length: number) => Number(length.toFixed(2));

function stroke([x1, y1]: Point, [x2, y2]: Point): string {
  const length = Math.hypot(x2 - x1, y2 - y1);
  const [dx, dy] = [((y1 - y2) / length) * NIB, ((x2 - x1) / length) * NIB];
  const at = (x: number, y: number) => `${round(x)} ${round(y)}`;
  const turn = `A${NIB} ${NIB} 0 0 0`;
  return (
    `M${at(x1 - dx, y1 - dy)}${turn} ${at(x1 + dx, y1 + dy)}` +
    `L${at(x2 + dx, y2 + dy)}${turn} ${at(x2 - dx, y2 - dy)}Z`
  );
}

/** One path round the lines through these points, with round ends: glyphs are filled, never stroked. */
export const penLines = (...lines: readonly (readonly Point[])[]): string =>
  lines
    .flatMap(points => points.slice(1).map((point, index) => stroke(points[index] ?? point, point)))
    .join('');
