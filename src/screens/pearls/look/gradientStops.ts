// No screen uses these: a gradient here takes its colours as they are.

/** Towards black for an amount below 0, else towards white. What is no such colour stays as it is. */
export function shadeHex(color: string, amount: number): string {
  const bare = color.replace(/^#/, '');
  const digits = bare.length === 3 ? bare.replace(/./g, '$&$&') : bare;
  if (!/^[\da-f]{6}$/i.test(digits)) {
    return color;
  }
  const target = amount < 0 ? 0 : 255;
  const shaded = digits.replace(/../g, pair => {
    const channel = parseInt(pair, 16);
    return Math.round(channel + (target - channel) * Math.abs(amount))
      .toString(16)
      .padStart(2, '0');
  });
  return `#${shaded}`;
}

type Stops = readonly string[];

/** A gradient needs two stops at least; `widen` makes them of a single colour. */
function resolve(colors: Stops | undefined, fallback: Stops, widen: (color: string) => Stops) {
  const [first, second] = colors ?? [];
  if (!colors || first === undefined) {
    return fallback;
  }
  return second === undefined ? widen(first) : colors;
}

export const resolveBgColors = (colors?: Stops, fallback: Stops = ['#F5E6D8', '#EDE4DC']) =>
  resolve(colors, fallback, color => [shadeHex(color, -0.14), color, shadeHex(color, -0.14)]);

export const resolveProgressColors = (colors?: Stops, fallback: Stops = ['#78240C', '#D27A45']) =>
  resolve(colors, fallback, color => [color, shadeHex(color, 0.25)]);
