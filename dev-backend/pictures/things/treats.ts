/** Food and flowers seen from the side. */
import {shade} from '@dev-backend/pictures/colours';
import {emoji} from '@dev-backend/pictures/emoji';
import {
  at,
  fade,
  glow,
  line,
  oval,
  polygon,
  raised,
  type Sheet,
  slab,
  strew,
  times,
} from '@dev-backend/pictures/pen';

import {food} from './cooked';
import type {Thing} from './thing';

function saucer({pen, dice}: Sheet) {
  const glaze = dice.pick(['#fbf8f2', '#33363d', '#c8935a']);
  raised(pen, 3, () => oval(pen, shade(glaze, -0.18), 0, 35, 52, 13));
  oval(pen, glaze, 0, 33, 52, 12.5);
  oval(pen, '#00000022', 0, 34, 40, 8);
}

/** Its colours are its layers, from the bottom. The dark ones and the first are thick. */
const burger: Thing = (sheet, {colour, colours, extras}) => {
  const {pen, dice} = sheet;
  const bun = dice.pick(['#e39a3c', '#d9862e', '#e8ac55']);
  saucer(sheet);
  slab(
    pen,
    fade(pen, [0, 22, 0, 38], shade(bun, 0.3), shade(bun, -0.15)),
    [0, 23, 72, 15],
    [4, 4, 12, 12],
  );
  let top = 25;
  for (const layer of colours) {
    const height = layer === colour ? 14 : 5;
    top -= height - 0.5;
    const face = fade(pen, [0, top, 0, top + height + 4], shade(layer, 0.18), shade(layer, -0.18));
    raised(pen, 0.8, () => slab(pen, face, [0, top, 78, height], 7));
    if (layer === colour) {
      times(40, () =>
        oval(pen, '#00000022', dice.between(-34, 34), top + dice.between(3, 12), 1.5, 0.8),
      );
    } else {
      times(7, frill => oval(pen, face, frill * 11 - 33, top + 4, 6.5, dice.between(2, 5)));
    }
  }
  const crown = glow(pen, [-12, top - 24, 56], shade(bun, 0.45), bun, shade(bun, -0.25));
  pen.fillStyle = crown;
  pen.beginPath();
  pen.ellipse(0, top - 3, 38, 28, 0, Math.PI, 0);
  pen.fill();
  slab(pen, crown, [0, top - 4, 76, 6], [0, 0, 5, 5]);
  times(18, seed => {
    const [x, y] = [((seed * 23) % 54) - 27, top - 7 - ((seed * 7) % 16)];
    oval(pen, '#fff3d6', x * (1 + (y - top + 7) / 60), y, 1.7, 0.9, dice.between(-1, 1));
  });
  food(pen, extras[0], [38, 29, 28, 10]);
};

const cake: Thing = (sheet, {colour, colours: [, cream = '#fffaf0'], extras}) => {
  const {pen, dice} = sheet;
  saucer(sheet);
  times(5, layer => {
    const tone = layer % 2 ? cream : colour;
    const side = fade(
      pen,
      [-38, 0, 38, 0],
      shade(tone, -0.1),
      shade(tone, 0.15),
      shade(tone, -0.22),
    );
    const bottom = 28 - Math.ceil(layer / 2) * 10 - Math.floor(layer / 2) * 4;
    oval(pen, side, 0, bottom, 38, 11);
    slab(pen, side, [0, -12, 76, bottom + 12]);
  });
  times(10, drip => {
    const x = drip * 7.6 - 34.2;
    slab(pen, cream, [x, -12, 7.6, 16 - Math.abs(x) / 5 + dice.between(0, 6)], [0, 0, 4, 4]);
  });
  oval(pen, shade(cream, 0.14), 0, -12, 38, 11);
  for (const [x, y] of [
    [0, -25],
    [-20, -20],
    [20, -20],
  ] as const) {
    raised(pen, 1, () => emoji(pen, extras[0], [x, y, 22]));
  }
};

const glass: Thing = ({pen, dice}, {colour, extras}) => {
  const foot = dice.pick([16, 19, 22]);
  oval(pen, '#00000026', 2, 46, 27, 5);
  line(pen, dice.pick(['#e03a48', '#1f8f7f', '#2b2d38']), 3.4, [
    [2, 20],
    [11, -42],
    [23, -49],
  ]);
  polygon(pen, '#ffffff88', [
    [-25, -32],
    [25, -32],
    [foot, 46],
    [-foot, 46],
  ]);
  const drink = fade(pen, [0, -24, 0, 42], shade(colour, 0.3), colour, shade(colour, -0.15));
  polygon(pen, drink, [
    [-22.5, -23],
    [22.5, -23],
    [foot - 2, 41],
    [2 - foot, 41],
  ]);
  oval(pen, shade(colour, 0.5), 0, -23, 22.5, 3.4);
  times(4, cube =>
    at(pen, [cube % 2 ? 7 : -8, cube * 9 - 12, 100, dice.between(0, 90)], () =>
      slab(pen, '#ffffff40', [0, -6, 12, 12], 3),
    ),
  );
  oval(pen, '#ffffff77', 0, -32, 25, 3);
  line(pen, '#ffffff88', 2.2, [
    [-18, -16],
    [6 - foot, 34],
  ]);
  raised(pen, 1.5, () => emoji(pen, extras[0], [25, 33, 32, 8]));
};

const bouquet: Thing = (sheet, {colour, extras}) => {
  const {pen, dice} = sheet;
  raised(pen, 2.5, () =>
    polygon(pen, shade(colour, -0.14), [
      [-44, -22],
      [-22, -44],
      [0, -36],
      [24, -45],
      [44, -20],
      [5, 34],
      [13, 50],
      [-13, 50],
      [-5, 34],
    ]),
  );
  at(pen, [0, -16, 100], () =>
    strew(sheet, 26, 27, () =>
      oval(pen, shade('#3f8a45', dice.between(-0.25, 0.2)), 0, 0, 11, 4.5),
    ),
  );
  const heads = [
    [-12, -31],
    [12, -32],
    [-26, -16],
    [26, -16],
    [0, -18],
    [-14, -3],
    [14, -3],
  ] as const;
  heads.forEach(([x, y], index) =>
    raised(pen, 1, () => emoji(pen, extras[index % extras.length], [x, y, 31, x * 0.7])),
  );
  polygon(pen, colour, [
    [38, -6],
    [5, 35],
    [-5, 35],
    [-14, 18],
  ]);
  raised(pen, 0.8, () =>
    polygon(pen, shade(colour, 0.18), [
      [-38, -6],
      [14, 20],
      [5, 35],
      [-5, 35],
    ]),
  );
  const ribbon = dice.pick(['#c1272d', '#c9a24a', '#be185d']);
  oval(pen, ribbon, -8, 33, 8, 3.6, 0.4);
  oval(pen, ribbon, 8, 33, 8, 3.6, -0.4);
  oval(pen, shade(ribbon, -0.2), 0, 35, 3.4);
};

export const TREATS: Record<string, Thing> = {burger, cake, glass, bouquet};
