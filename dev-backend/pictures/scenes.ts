/** Pictures without words: wares, covers and tiles. */
import type {Subject} from './address';
import {PASTELS, shade, SURFACES} from './colours';
import {inTurn} from './dice';
import {backdrop, crumbs, cutlery, flood, napkin, sparkle, table} from './grounds';
import {fade, glow, oval, type Place, type Sheet, slab} from './pen';
import {drawThing, isDish, isServed} from './things';

export type Scene = (sheet: Sheet, subject: Subject) => void;

/** Things on a table, the main one first: x from the middle, y and size, all in heights. */
const SPREADS: readonly [Place[], ...Place[][]] = [
  [
    [0, 0.5, 0.9],
    [-0.72, 0.24, 0.56],
    [0.73, 0.72, 0.6],
    [0.68, 0.1, 0.44],
    [-0.66, 0.86, 0.48],
  ],
  [
    [-0.26, 0.54, 1.08],
    [0.58, 0.3, 0.58],
    [0.66, 0.92, 0.52],
    [-1, 0.08, 0.42],
  ],
  [
    [0, 0.5, 0.76],
    [-0.72, 0.54, 0.64],
    [0.72, 0.46, 0.64],
  ],
  [
    [0.2, 0.5, 0.98],
    [-0.6, 0.66, 0.62],
    [-0.52, 0.06, 0.46],
    [0.95, 0.14, 0.46],
    [0.94, 0.84, 0.4],
  ],
  [
    [-0.3, 0.46, 0.82],
    [0.48, 0.58, 0.74],
    [-0.92, 0.88, 0.5],
    [0.94, 0.06, 0.46],
  ],
  [
    [0.05, 0.56, 1.12],
    [-0.8, 0.28, 0.54],
    [0.9, 0.76, 0.52],
  ],
  [
    [0.28, 0.48, 0.86],
    [-0.5, 0.44, 0.68],
    [0.98, 0.86, 0.48],
    [-1, 0.92, 0.44],
  ],
];

/**
 * The turn of a place is ignored here, for the dice choose the tilt. On a sheet 400 high, a size
 * of 1.08 heights is 432: a dish keeps it, while a thing seen from the side is cut to 344.
 */
function lay(sheet: Sheet, thing: string | undefined, [x, y, size]: Place) {
  const {dice, height} = sheet;
  // What is seen from the side must stay whole and upright.
  const place: Place = isDish(thing)
    ? [x, y, size, dice.between(-22, 22)]
    : [x, y, Math.min(size, height * 0.86), dice.between(-3, 3)];
  drawThing(sheet, thing, place);
}

const spread: Scene = (sheet, {motif, seed}) => {
  const {dice, width, height} = sheet;
  // Mirrors the whole spread, so one list of places gives two arrangements.
  const side = dice.pick([1, -1]);
  table(sheet, seed);
  napkin(sheet, [
    width * dice.between(0.3, 0.7),
    height * 0.8,
    height * 0.8,
    dice.between(-35, 35),
  ]);
  crumbs(sheet);
  // The entries are numbered before they are reversed, so each place keeps its own thing of the
  // motif while the main one is painted last, over its neighbours.
  [...inTurn(SPREADS, seed).entries()].reverse().forEach(([index, [x, y, size]]) => {
    // x is measured in heights as well, so a wider sheet shows more table instead of pulling the
    // things apart. On 800 by 400 with side 1, x = -0.72 lands at 400 - 288 = 112.
    lay(sheet, motif[index], [width / 2 + x * side * height, y * height, size * height]);
  });
};

/** Goods side by side on plinths, each before an arch or a disc. */
const display: Scene = (sheet, {motif, seed}) => {
  const {pen, dice, width, height} = sheet;
  const colour = inTurn(SURFACES, seed);
  const floor = height * 0.8;
  flood(sheet, fade(pen, [0, 0, width, height], shade(colour, 0.2), colour));
  const isArched = dice.pick([true, false]);
  // Things are matched to places before the empty places are dropped, so a short motif leaves the
  // outer stands away. The reversal brings the middle stand to the front.
  const stands = (
    [
      [0, 0.66],
      [-0.54, 0.46],
      [0.54, 0.46],
      [-0.9, 0.3],
      [0.9, 0.3],
    ] as const
  )
    .map(([x, size], index) => ({
      x: width / 2 + x * height,
      size: size * height,
      thing: motif[index],
    }))
    .filter(({thing}) => thing)
    .reverse();
  // All the backs are painted before the floor, which then covers the lower ends of the arches.
  for (const {x, size} of stands) {
    const reach = size * 1.12;
    // Corners of half the width make a circle of the square, and round the top of the tall arch.
    slab(pen, '#ffffff38', [x, floor - size * 1.14, reach, isArched ? height : reach], reach / 2);
  }
  slab(pen, shade(colour, -0.14), [width / 2, floor, width, height]);
  for (const {x, size, thing} of stands) {
    const top = floor + dice.between(-10, 14);
    // The plinth is as tall as the sheet, so its lower end runs off the edge.
    slab(pen, shade(colour, 0.5), [x, top, size * 0.9, height]);
    oval(pen, shade(colour, 0.75), x, top, size * 0.45, size * 0.07);
    // With a size of 100 the thing's square ends 6 below `top`, and the oval reaches 7 below it,
    // so the thing stands on the surface and does not float.
    drawThing(sheet, thing, [x, top - size * 0.44, size]);
  }
  sparkle(sheet, '#ffffffcc', [width * dice.between(0.1, 0.3), height * 0.15, 34]);
  sparkle(sheet, '#ffffffcc', [width * dice.between(0.7, 0.9), height * 0.2, 24]);
};

/** For what neither lies on a table nor stands on a shelf: a boat, a hotel, a concert. */
const poster: Scene = (sheet, {motif: [main, second, third = second], seed}) => {
  // A motif of two shows its second thing on both sides, because `third` falls back to it.
  const [x, y, size] = [sheet.width / 2, sheet.height / 2, sheet.height];
  backdrop(sheet, seed, [x, y, size * 0.9]);
  drawThing(sheet, second, [x - size * 0.62, y * 1.12, size * 0.42, -10]);
  drawThing(sheet, third, [x + size * 0.62, y * 1.12, size * 0.42, 10]);
  // Painted last, as the side things reach in behind it.
  drawThing(sheet, main, [x, y, size * 0.66]);
};

export const cover: Scene = (sheet, subject) => {
  const {motif} = subject;
  // A poster has room for three things, so a longer motif goes to the display, which takes up to
  // five.
  const unserved = motif.length > 3 ? display : poster;
  // The first thing alone decides whether a table is laid, whatever else is in the motif.
  (isServed(motif[0]) ? spread : unserved)(sheet, subject);
};

/** One ware in the middle of a sheet of any shape. */
export const ware: Scene = (sheet, {motif: [thing], seed}) => {
  const {pen, dice, width, height} = sheet;
  const [x, y, size] = [width / 2, height / 2, Math.min(width, height)];
  if (!isServed(thing)) {
    const colour = inTurn(PASTELS, seed);
    flood(sheet, glow(pen, [x, y, size * 0.7], shade(colour, 0.7), colour));
    drawThing(sheet, thing, [x, y, size * 0.74]);
    return;
  }
  const side = dice.pick([1, -1]);
  table(sheet, seed);
  if (isDish(thing)) {
    napkin(sheet, [x - side * size * 0.3, y + size * 0.28, size * 0.7, dice.between(-40, 40)]);
    // Cutlery lies 0.6 of the size from the middle. On a square of 200 that is 120, beyond the
    // edge at 100, so only a wide sheet gets it.
    if (width > height) {
      cutlery(sheet, [x + side * size * 0.6, y, size * 0.7, side * 8]);
    }
    crumbs(sheet);
  } else {
    oval(pen, '#ffffff40', x, y, size * 0.43);
  }
  lay(sheet, thing, [x + dice.between(-8, 8), y, size * dice.between(0.82, 0.94)]);
};

export const upright: Scene = (sheet, {motif: [main, ...others], seed}) => {
  const {width, height} = sheet;
  table(sheet, seed);
  others.slice(0, 4).forEach((thing, index) => {
    // The corners are filled crosswise: top right, bottom left, top left, bottom right. Two extras
    // therefore already balance each other.
    const x = [0.76, 0.24, 0.2, 0.8][index] ?? 0;
    lay(sheet, thing, [width * x, height * (index % 2 ? 0.82 : 0.17), width * 0.42]);
  });
  lay(sheet, main, [width / 2, height / 2, width * (isDish(main) ? 0.9 : 0.7)]);
};

/** Up to three things as one group, the first in front. */
export function group(sheet: Sheet, [main, second, third]: string[], [x, y, size]: Place) {
  // Offsets and share are fractions of the group's size, so the group scales as a whole.
  const put = (thing: string | undefined, [dx, dy, share, turn]: Place) =>
    drawThing(sheet, thing, [x + dx * size, y + dy * size, share * size, turn]);
  if (third) {
    put(second, [-0.25, -0.17, 0.46, -13]);
    put(third, [0.26, -0.19, 0.44, 13]);
    put(main, [0, 0.11, 0.7]);
  } else {
    put(second, [0.21, -0.17, 0.52, 12]);
    // A lone thing sits in the middle and grows to 0.88; beside a second one it moves down and
    // left to make room.
    put(main, second ? [-0.1, 0.08, 0.74, -4] : [0, 0, 0.88]);
  }
}

export const tile: Scene = (sheet, {motif}) =>
  group(sheet, motif, [sheet.width / 2, sheet.height * 0.48, sheet.width * 0.92]);
