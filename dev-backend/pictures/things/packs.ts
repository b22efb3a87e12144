/** Packaging in a ware's colour, with its emoji on the label. */
import {shade} from '@dev-backend/pictures/colours';
import {emoji} from '@dev-backend/pictures/emoji';
import {fade, oval, type Pen, polygon, slab} from '@dev-backend/pictures/pen';

import type {Thing} from './thing';

const [PAPER, METAL, GOLD] = ['#fffdf8', '#cfd4da', '#d4ab52'];

const round = (pen: Pen, colour: string, width: number) =>
  fade(
    pen,
    [-width / 2, 0, width / 2, 0],
    shade(colour, -0.1),
    shade(colour, 0.28),
    colour,
    colour,
    shade(colour, -0.28),
  );

const pack =
  (labelAt: number, labelSize: number, body: (pen: Pen, colour: string) => void): Thing =>
  ({pen, dice}, {colour, extras}) => {
    oval(pen, '#00000022', 2, 46, labelSize, 4.5);
    body(pen, colour);
    const corners = dice.pick([4, labelSize / 2]);
    slab(pen, PAPER, [0, labelAt - labelSize / 2, labelSize, labelSize], corners);
    emoji(pen, extras[0], [0, labelAt, labelSize * 0.76]);
    slab(pen, '#ffffffe0', [0, labelAt + labelSize / 2 + 3.5, labelSize * 0.8, 2.8], 2);
    slab(pen, '#ffffff99', [0, labelAt + labelSize / 2 + 8.5, labelSize * 0.5, 2], 2);
  };

export const PACKS: Record<string, Thing> = {
  bottle: pack(10, 30, (pen, colour) => {
    slab(pen, round(pen, colour, 16), [0, -42, 15, 20]);
    slab(pen, round(pen, colour, 40), [0, -28, 40, 74], [18, 18, 7, 7]);
    slab(pen, round(pen, shade(colour, -0.45), 19), [0, -49, 19, 10], 2.5);
  }),
  jar: pack(7, 36, (pen, colour) => {
    slab(pen, round(pen, colour, 62), [0, -24, 62, 70], 13);
    slab(pen, round(pen, '#f1ece2', 56), [0, -36, 56, 14], 4);
  }),
  can: pack(-3, 35, (pen, colour) => {
    slab(pen, round(pen, METAL, 46), [0, -42, 46, 88], 4);
    slab(pen, round(pen, colour, 50), [0, -37, 50, 79], 5);
  }),
  box: pack(-3, 42, (pen, colour) => {
    polygon(pen, shade(colour, -0.3), [
      [29, -37],
      [39, -44],
      [39, 38],
      [29, 46],
    ]);
    polygon(pen, shade(colour, 0.3), [
      [-29, -37],
      [-18, -44],
      [39, -44],
      [29, -37],
    ]);
    slab(
      pen,
      fade(pen, [0, -37, 0, 46], shade(colour, 0.1), shade(colour, -0.1)),
      [0, -37, 58, 83],
    );
  }),
  bag: pack(1, 40, (pen, colour) => {
    polygon(pen, round(pen, colour, 66), [
      [-28, -40],
      [28, -40],
      [34, 28],
      [30, 46],
      [-30, 46],
      [-34, 28],
    ]);
    slab(pen, shade(colour, -0.25), [0, -45, 59, 9], 2);
  }),
  tube: pack(-13, 28, (pen, colour) => {
    slab(pen, round(pen, '#f1ece2', 27), [0, 30, 27, 16], 3);
    polygon(pen, round(pen, colour, 46), [
      [-24, -44],
      [24, -44],
      [14, 31],
      [-14, 31],
    ]);
    slab(pen, shade(colour, -0.22), [0, -48, 49, 5], 1);
  }),
  flask: pack(9, 28, (pen, colour) => {
    slab(pen, round(pen, GOLD, 12), [0, -28, 12, 10]);
    slab(pen, round(pen, GOLD, 26), [0, -44, 26, 18], 4);
    slab(pen, shade(colour, 0.6), [0, -20, 62, 66], 12);
    slab(pen, round(pen, colour, 54), [0, -14, 54, 54], 9);
  }),
};
