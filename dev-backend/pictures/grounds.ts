/** Grounds that artwork stands out on: light colour, deeper colour, and ink for texts. */
const GROUNDS = [
  ['#fff1db', '#ffcf94', '#7a3e06'],
  ['#ffe7e2', '#ffb3a3', '#8c2b18'],
  ['#e6f7ea', '#a5dfb5', '#1d5b31'],
  ['#e2f4fb', '#9ed8ee', '#0f4d66'],
  ['#efeafd', '#c4b4f5', '#432a85'],
  ['#fdeaf4', '#f5b0d3', '#832553'],
  ['#f3f6d9', '#d3df86', '#4c5810'],
  ['#e4f3f1', '#95d3ca', '#14564d'],
] as const;

/** Strong colours for signs. */
const INKS = [
  '#b3261e',
  '#c2410c',
  '#a16207',
  '#3f6212',
  '#166534',
  '#0f766e',
  '#0e7490',
  '#1d4ed8',
  '#4338ca',
  '#6d28d9',
  '#a21caf',
  '#be185d',
  '#1f2937',
  '#7c2d12',
] as const;

export function hash(text: string): number {
  return Array.from(text).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
}

export function groundOf(text: string) {
  return GROUNDS[hash(text) % GROUNDS.length] ?? GROUNDS[0];
}

export function inkOf(text: string): string {
  return INKS[hash(text) % INKS.length] ?? INKS[0];
}
