import {inTurn} from './dice';

const look = (ground: string, deep: string, ink: string, accent: string, onAccent: string) => ({
  ground,
  deep,
  ink,
  accent,
  onAccent,
});

export type Look = ReturnType<typeof look>;

const BANNER_LOOKS = [
  look('#0f6b52', '#08412f', '#ffffff', '#ffd84d', '#173a2c'),
  look('#f0502a', '#c22c14', '#ffffff', '#fff0c9', '#a3260e'),
  look('#5b32d6', '#33178c', '#ffffff', '#c8f560', '#2b1470'),
  look('#ffd23f', '#ffab1f', '#35200a', '#35200a', '#ffe58a'),
  look('#1565e0', '#0b3a9c', '#ffffff', '#ffe066', '#0b2f7a'),
  look('#d9246b', '#951048', '#ffffff', '#ffe1ec', '#951048'),
  look('#1c2541', '#0b1026', '#ffffff', '#ffb547', '#1c2541'),
  look('#b8ecd0', '#76d3a8', '#0b3d2b', '#0b5d40', '#ffffff'),
  look('#8c1d30', '#540d1c', '#fff4e3', '#f7c873', '#540d1c'),
  look('#0a8f9c', '#055e6b', '#ffffff', '#fff2b8', '#055e6b'),
  look('#ffd3c2', '#ffa58c', '#5c1a0c', '#c7321a', '#ffffff'),
] as const;

export const bannerLook = (seed: string): Look => inTurn(BANNER_LOOKS, seed);

/** Tables and walls, ordered so that neighbours are far apart in hue and brightness. */
export const SURFACES = [
  '#f6b93b',
  '#1f5f5b',
  '#f4c7c3',
  '#2b2d38',
  '#9fd3c7',
  '#d9503a',
  '#efe3cf',
  '#2d5da1',
  '#c98f56',
  '#c9b8ec',
  '#3f7d45',
  '#ffb085',
  '#6e2438',
  '#a9d6f0',
  '#6b4430',
  '#d5e29a',
  '#e8739a',
] as const;

/** Quiet grounds for goods on a shelf. */
export const PASTELS = [
  '#fdf0dc',
  '#e3f1fa',
  '#fde6e4',
  '#e6f4e6',
  '#efeafb',
  '#fbf5d3',
  '#dff3f0',
] as const;

/** Strong colours for signs, cloths and packets. */
export const INKS = [
  '#c1272d',
  '#0f766e',
  '#e2600f',
  '#1d4ed8',
  '#7c2d12',
  '#be185d',
  '#166534',
  '#1f2937',
  '#b7791f',
  '#6d28d9',
  '#0e7490',
  '#7f1d3a',
  '#4d7c0f',
] as const;

const channels = (colour: string) =>
  [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16));

/** Towards white by a positive share, towards black by a negative one. */
export function shade(colour: string, share: number): string {
  const goal = share > 0 ? 255 : 0;
  const mixed = channels(colour).map(value => Math.round(value + (goal - value) * Math.abs(share)));
  return `#${mixed.map(value => value.toString(16).padStart(2, '0')).join('')}`;
}
