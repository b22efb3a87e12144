/** Dishes seen from above. */
import {shade} from '@dev-backend/pictures/colours';
import {
  FULL_TURN,
  glow,
  line,
  oval,
  polar,
  raised,
  ring,
  type Sheet,
  slab,
  strew,
  stroke,
  times,
} from '@dev-backend/pictures/pen';

import {food} from './cooked';
import {board, plate, serve} from './crockery';
import {PIECES} from './pieces';
import type {Thing} from './thing';

const HERB = '#3f8a35';

/**
 * `strew` moves and turns the origin for each leaf, so the leaf is drawn near 0, 0.
 */
const herbs = (sheet: Sheet, radius: number) =>
  strew(sheet, 14, radius, () => oval(sheet.pen, HERB, sheet.dice.between(0, 4), 0, 1.4, 0.7));

const pizza: Thing = (sheet, {colour, colours, extras}) => {
  const {pen, dice} = sheet;
  raised(pen, 3, () => oval(pen, dice.pick(['#a9723f', '#33363d', '#f6efe2']), 0, 0, 51));
  raised(pen, 1.2, () => oval(pen, '#d9984a', 0, 0, 46));
  ring(pen, '#efc27a', 3.5, 43);
  // Scorched spots are scattered along the middle of the crust ring, whose radius is 43.
  times(18, () => oval(pen, '#8a4a1c55', ...polar(dice.between(0, FULL_TURN), 43.5), 1.7, 1.1));
  oval(pen, '#c4502a', 0, 0, 40);
  strew(sheet, 46, 33, () => oval(pen, colour, 0, 0, 7.5, 6));
  strew(sheet, 60, 36, index => oval(pen, shade(colour, index % 2 ? 0.22 : -0.14), 0, 0, 2, 1.2));
  // The first colour is the cheese, so only later colours and the emoji count as toppings. They
  // take turns over the 15 places; with none, `index % 0` is NaN, the lookup gives undefined and
  // the cheese colour is used.
  const toppings = [...colours.slice(1), ...extras];
  strew(sheet, 15, 33, index => {
    const topping = toppings[index % toppings.length] ?? colour;
    // Colours carry a # by now, which tells them from emoji codes.
    if (topping.startsWith('#')) {
      raised(pen, 0.5, () => oval(pen, topping, 0, 0, 5.6, 5.1));
      times(4, spot => oval(pen, shade(topping, 0.25), ...polar(spot * 1.7, 2.7), 0.8));
    } else {
      food(pen, topping, [0, 0, 15]);
    }
  });
  const cuts = dice.pick([3, 4]);
  // Each cut runs right through the middle, so half a turn is enough: three cuts make six slices,
  // four make eight.
  times(cuts, cut => {
    const angle = (cut / cuts) * Math.PI + 0.3;
    line(pen, '#5a240c55', 0.7, [polar(angle, 45), polar(angle, -45)]);
  });
  herbs(sheet, 32);
};

const bowl: Thing = (sheet, {colour, colours: [, second], extras}) => {
  const {pen} = sheet;
  plate(sheet, 47);
  oval(
    pen,
    glow(pen, [0, 2, 40], shade(colour, 0.14), colour, colour, shade(colour, -0.2)),
    0,
    0,
    39,
  );
  // A spiral of a little over two turns, from radius 5 to about 32, looks like a stirred surface.
  stroke(pen, shade(colour, 0.25), 2.6, () =>
    times(70, step => pen.lineTo(...polar(step / 5, 5 + step * 0.39))),
  );
  if (second) {
    strew(sheet, 11, 27, () => raised(pen, 0.8, () => slab(pen, second, [0, -3.5, 9, 7.5], 3.4)));
  }
  herbs(sheet, 32);
  // Several extras share the serving area, so it grows from 42 to 62 to keep each of them
  // readable.
  serve(sheet, extras, extras.length > 1 ? 62 : 42, 2, -2);
};

/** A plate heaped with many small pieces. */
const heap =
  (count: number, piece: (sheet: Sheet, tone: string) => void): Thing =>
  (sheet, {colour, colours: [, second], extras}) => {
    plate(sheet);
    // A darker mound lies below, so that gaps between the pieces show shadow and not the plate.
    raised(sheet.pen, 1.5, () => oval(sheet.pen, shade(colour, -0.22), 0, 0, 35));
    // Each piece gets its own tone, from slightly darker to clearly lighter; in one flat colour
    // the heap would run together.
    strew(sheet, count, 34, () => piece(sheet, shade(colour, sheet.dice.between(-0.12, 0.35))));
    if (second) {
      strew(sheet, 12, 30, () =>
        raised(sheet.pen, 0.7, () => slab(sheet.pen, second, [0, -3, 7, 6], 2)),
      );
    }
    herbs(sheet, 30);
    serve(sheet, extras, extras.length > 1 ? 64 : 50);
  };

/**
 * The grains are tiny, so it takes hundreds to cover the mound; the larger leaves of the salad
 * need only 56.
 */
const rice = heap(620, ({pen}, tone) => oval(pen, tone, 0, 0, 2.7, 0.95));

const pasta = heap(90, ({pen}, tone) => {
  // The wider, darker arc goes first and is left showing as an outline on both sides of the
  // strand.
  stroke(pen, shade(tone, -0.25), 2.8, () => pen.arc(0, 6, 8, 3.4, 6));
  stroke(pen, tone, 1.9, () => pen.arc(0, 6, 8, 3.3, 6.1));
});

const salad = heap(56, ({pen}, tone) => {
  oval(pen, shade(tone, -0.2), 0, 0.6, 9, 5.6);
  oval(pen, tone, 0, 0, 8.6, 5);
  line(pen, shade(tone, 0.4), 0.6, [
    [-7, 0],
    [6, 0],
  ]);
});

const rings: Thing = (sheet, {colour, extras}) => {
  const {pen} = sheet;
  plate(sheet);
  strew(sheet, 9, 25, () => {
    raised(pen, 1.2, () => ring(pen, shade(colour, -0.15), 6, 10));
    // A thin light line over the thick dark one makes the ring look round.
    ring(pen, shade(colour, 0.15), 3, 10);
  });
  serve(sheet, extras, 36, 28, 26);
};

/**
 * The keys are the names that a motif uses before its first dot. A name added here also counts as
 * a dish in `isDish`, so it is laid flat and tilted freely. `PIECES` comes last and would replace
 * an entry of the same name.
 */
export const DISHES: Record<string, Thing> = {
  plate: (sheet, {extras}) => {
    plate(sheet);
    serve(sheet, extras);
  },
  board: (sheet, {extras}) => {
    board(sheet);
    serve(sheet, extras);
  },
  pizza,
  bowl,
  rice,
  pasta,
  salad,
  rings,
  ...PIECES,
};
