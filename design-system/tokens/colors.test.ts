/*
 * Checks both colour tables for readable texts and for fades that keep their colour. A colour is
 * parsed into channels, these give a luminance, and two luminances give a contrast by the WCAG
 * formula.
 */
import {type ColorKey, semanticColors} from './colors';

/**
 * Colour channels run from 0 to 255, alpha from 0 to 1.
 */
type Rgba = [red: number, green: number, blue: number, alpha: number];

function parse(color: string): Rgba {
  // "#ff8000" gives 255, 128 and 0; other notations give the numbers found in them, in order.
  const numbers = color.startsWith('#')
    ? [1, 3, 5].map(start => parseInt(color.slice(start, start + 2), 16))
    : (color.match(/[\d.]+/g) ?? []).map(Number);
  // A colour that states no alpha counts as opaque.
  const [red = NaN, green = NaN, blue = NaN, alpha = 1] = numbers;
  return [red, green, blue, alpha];
}

/**
 * From 0 for black to 1 for white. Alpha is mapped along with the channels but left out of the
 * sum.
 */
function luminance([...channels]: Rgba): number {
  const [red = 0, green = 0, blue = 0] = channels.map(channel => {
    const share = channel / 255;
    // Undoes the sRGB curve, which is a straight line near black and a power above it.
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/**
 * Sorting makes the order of the two colours irrelevant. Equal colours give 1, black and white
 * 1.05 / 0.05 = 21.
 */
function contrast(one: string, other: string): number {
  const [dark = 0, light = 0] = [luminance(parse(one)), luminance(parse(other))].toSorted(
    (a, b) => a - b,
  );
  return (light + 0.05) / (dark + 0.05);
}

/**
 * The WCAG AA minimum for text of normal size.
 */
const READABLE = 4.5;

/**
 * Each surface with the texts that are checked on it; a pair that is not listed here goes
 * unchecked.
 */
const TEXT_ON: [ColorKey, ColorKey[]][] = [
  [
    'surface/base',
    [
      'text/base',
      'text/secondary',
      'text/brand',
      'text/inline-link',
      'text/selected',
      'text/error',
      'text/success',
      'text/destructive',
      'text/warning',
      'text/info',
      'text/tag-bestseller',
      'text/tag-exclusive',
      'text/tag-new',
      'text/tag-low-stock',
      'text/tag-buy1get1',
    ],
  ],
  ['surface/secondary', ['text/base', 'text/secondary']],
  ['surface/tertiary', ['text/base', 'text/secondary']],
  ['surface/elevated-m', ['text/base', 'text/secondary']],
  ['surface/base-inverse', ['text/base-inverse']],
  ['surface/brand-base', ['text/on-brand']],
  ['surface/brand-strong', ['text/on-brand']],
  ['surface/selected', ['text/on-brand']],
  ['surface/brand-tint', ['text/base', 'text/brand']],
  ['surface/indicator', ['text/base-inverse-constant']],
  ['surface/success', ['text/base-constant']],
  ['surface/error', ['text/base-constant']],
  ['surface/warning', ['text/base-constant']],
  ['surface/info', ['text/base-constant']],
  ['surface/promo-discount', ['text/base']],
  ['surface/promo-free-delivery', ['text/base']],
  ['surface/promo-new', ['text/base']],
  ['surface/promo-24-7', ['text/base']],
];

describe.each(['light', 'dark'] as const)('the %s table', scheme => {
  const colors = semanticColors[scheme];

  test.each(TEXT_ON)('keeps texts on %s readable', (surface, texts) => {
    // Collects the failing texts instead of stopping at the first, so that a failure names them
    // all.
    const unreadable = texts.filter(text => contrast(colors[text], colors[surface]) < READABLE);
    expect(unreadable).toEqual([]);
  });

  test.each(['surface/base', 'surface/base-inverse'] as const)(
    'fades into %s without a tint',
    surface => {
      // The clear end needs the same channels as the surface: a fade from white to a transparent
      // black would turn grey on the way.
      const [red, green, blue] = parse(colors[surface]);
      expect(parse(colors[`${surface}-transparent`])).toEqual([red, green, blue, 0]);
    },
  );
});
