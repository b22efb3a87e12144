/** What is laid out piece by piece, seen from above. */
import {shade} from '@dev-backend/pictures/colours';
import {
  at,
  fade,
  glow,
  line,
  oval,
  polar,
  raised,
  type Sheet,
  slab,
  strew,
  times,
} from '@dev-backend/pictures/pen';

import {board, plate, serve} from './crockery';
import type {Thing} from './thing';

const skewers: Thing = (sheet, {colour, colours}) => {
  const {pen, dice} = sheet;
  plate(sheet);
  strew(sheet, 22, 32, () => oval(pen, shade('#6cae45', dice.between(-0.2, 0.2)), 0, 0, 8, 5));
  times(3, row =>
    at(pen, [row * 15 - 15, row * 13 - 13, 100, -42], () => {
      const meat = colours[row % colours.length] ?? colour;
      line(pen, '#d9b583', 1.8, [
        [-50, 0],
        [50, 0],
      ]);
      times(7, piece => {
        const x = piece * 10 - 30;
        const tone = piece % 3 === 2 ? dice.pick(['#d9402a', '#f0dcc8', '#4f9a38']) : meat;
        const face = fade(pen, [0, -7, 0, 7], shade(tone, 0.22), tone, shade(tone, -0.25));
        raised(pen, 1, () => slab(pen, face, [x, -7, 10.5, 14], 4));
        line(pen, '#2a0f0577', 1.2, [
          [x - 2, -4],
          [x + 2, 4],
        ]);
      });
    }),
  );
};

/** Six pieces on a board or slate. */
function sixOf({pen, dice}: Sheet, draw: () => void) {
  times(6, index =>
    at(pen, [(index % 3) * 31 - 31, index < 3 ? -17 : 15, 100, dice.between(-9, 9)], draw),
  );
}

const maki: Thing = (sheet, {colour, colours: [, second = shade(colour, 0.3)]}) => {
  const {pen, dice} = sheet;
  board(sheet, dice.pick(['#3a3d45', '#dfb67f', '#8a3a2c']));
  sixOf(sheet, () => {
    raised(pen, 1.8, () => oval(pen, '#16261b', 0, 0, 14));
    oval(pen, '#e9e3d3', 0, 0, 12.3);
    strew(sheet, 34, 10.5, () => oval(pen, '#fffdf6', 0, 0, 2, 1));
    slab(pen, second, [2.6, -3, 6.5, 8], 2.5);
    slab(pen, colour, [-1.8, -5.5, 8.5, 9.5], 3);
  });
};

const squares: Thing = (sheet, {colour, colours: [, second = colour], extras}) => {
  const {pen} = sheet;
  board(sheet, '#f6efe2');
  sixOf(sheet, () => {
    raised(pen, 1.5, () => slab(pen, shade(colour, -0.25), [0, -11, 26, 26], 4));
    slab(pen, fade(pen, [-12, -12, 12, 12], shade(colour, 0.25), colour), [0, -13, 26, 24], 4);
    strew(sheet, 9, 7, () => oval(pen, second, 0, 0, 2.4, 1.4));
  });
  serve(sheet, extras, 40, 38, 30);
};

const wrap: Thing = (sheet, {colour, extras}) => {
  const {pen, dice} = sheet;
  plate(sheet);
  const paper = dice.pick(['#e8a51c', '#c1272d', '#1f5f5b']);
  times(2, half =>
    at(pen, [half * 27 - 14, half * 6 - 2, 100, 16 + half * 6], () => {
      const bread = fade(pen, [-13, 0, 13, 0], '#dcb26e', '#f8e2b2', '#cf9f5a');
      raised(pen, 2, () => slab(pen, bread, [0, -27, 26, 62], [4, 4, 11, 11]));
      times(3, mark =>
        line(pen, '#9a5f2266', 1.6, [
          [-8, mark * 7 - 10],
          [8, mark * 7 - 14],
        ]),
      );
      slab(pen, paper, [0, 10, 27, 26], [1, 1, 11, 11]);
      oval(pen, '#fbebc6', 0, -27, 13, 10);
      at(pen, [0, -28, 100], () =>
        strew(sheet, 18, 8, bit =>
          oval(
            pen,
            [colour, '#62b53a', colour, '#e03a28', colour][bit % 5] ?? colour,
            0,
            0,
            3.8,
            2.4,
          ),
        ),
      );
    }),
  );
  serve(sheet, extras, 34, -32, 28);
};

const cup: Thing = (sheet, {colour, colours: [, foam], extras}) => {
  const {pen, dice} = sheet;
  plate(sheet, 47);
  const china = dice.pick(['#ffffff', '#f3e6d0', '#e8836b', '#7fb8ad']);
  at(pen, [0, 0, 100, dice.between(-40, 50)], () =>
    raised(pen, 2, () => slab(pen, china, [38, -5, 22, 10], 5)),
  );
  raised(pen, 3, () => oval(pen, china, 0, 0, 33));
  oval(pen, glow(pen, [0, 0, 29], shade(colour, 0.15), colour, shade(colour, -0.3)), 0, 0, 28.5);
  if (foam) {
    times(4, leaf => {
      oval(pen, colour, 0, 6 - leaf * 7, 18 - leaf * 3.6, 13 - leaf * 2.2);
      oval(pen, foam, 0, 8 - leaf * 7.4, 17 - leaf * 3.6, 12 - leaf * 2.2);
    });
    line(pen, colour, 0.9, [
      [0, -18],
      [0, 18],
    ]);
  } else {
    times(14, () =>
      oval(pen, '#e9c08a99', ...polar(dice.between(3, 5), 25), dice.between(0.6, 1.8)),
    );
  }
  serve(sheet, extras, 36, -30, 30);
};

export const PIECES = {skewers, maki, squares, wrap, cup};
