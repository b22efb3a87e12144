/*
 * Draws the plate or board that a dish is built on, and lays food on it. `plate` and `board` paint
 * around the origin in the units already set, so a caller draws them first and then calls `serve`.
 * Colours and trim come from the sheet's dice, so adding, removing or moving a draw can alter what
 * is drawn after it.
 */
import {shade} from '@dev-backend/pictures/colours';
import {
  at,
  fade,
  FULL_TURN,
  line,
  oval,
  type Place,
  polar,
  raised,
  ring,
  type Sheet,
  slab,
  times,
} from '@dev-backend/pictures/pen';

import {food} from './cooked';

/**
 * A glaze listed twice has two chances to be picked.
 */
const GLAZES = [
  '#fbf8f2',
  '#2c3038',
  '#fbf8f2',
  '#2f6690',
  '#f3e6d0',
  '#b5573a',
  '#ffffff',
  '#5f9c8f',
] as const;

export function plate({pen, dice}: Sheet, radius = 50) {
  const glaze = dice.pick(GLAZES);
  const [light, dark] = [shade(glaze, 0.15), shade(glaze, -0.13)];
  raised(pen, 3, () => oval(pen, glaze, 0, 0, radius));
  oval(pen, fade(pen, [-30, -40, 30, 40], light, glaze, dark), 0, 0, radius);
  // The same fade with light and dark exchanged makes the middle look sunk within the rim.
  oval(pen, fade(pen, [-30, -40, 30, 40], dark, glaze, light), 0, 0, radius * 0.8);
  const trim = dice.pick(['#2f6690', '#c9a24a', '#c9a24a', '#b5573a']);
  // The dice choose among functions, and only the chosen one is called and paints.
  dice.pick([
    () => ring(pen, trim, 0.9, radius * 0.95),
    () => ring(pen, light, 1, radius * 0.98),
    () => times(36, dot => oval(pen, trim, ...polar((dot / 36) * FULL_TURN, radius * 0.91), 0.9)),
  ])();
}

export function board({pen, dice}: Sheet, wood = dice.pick(['#c8935a', '#8a5a36', '#dfb67f'])) {
  raised(pen, 3, () => slab(pen, shade(wood, -0.2), [0, -37, 102, 77], 9));
  slab(pen, fade(pen, [-50, -40, 50, 40], shade(wood, 0.12), wood), [0, -38, 102, 75], 9);
  times(9, grain => {
    const y = grain * 8 - 33;
    line(pen, '#0000000f', 0.7, [
      [dice.between(-46, -25), y],
      [dice.between(15, 46), y + 1],
    ]);
  });
}

/** Where one, two, three or four things lie on a dish. */
const SERVINGS: Place[][] = [
  [[0, 0, 68]],
  [
    [20, 14, 44, 12],
    [-9, -4, 62, -6],
  ],
  [
    [22, -12, 40, 14],
    [17, 20, 36, -8],
    [-13, 0, 60, -6],
  ],
  [
    [24, 16, 42, 8],
    [22, -17, 42, 12],
    [-22, -16, 46, -8],
    [-15, 14, 50, -4],
  ],
];

/** The first of the extras lies on top. */
export function serve({pen}: Sheet, extras: string[], size = 100, x = 0, y = 0) {
  // The number of extras chooses the row. With none, or more than four, there is no row and
  // nothing is laid.
  const places = SERVINGS[extras.length - 1] ?? [];
  // Extras are taken from the end. Of two, the second goes to the small place at [20, 14] and the
  // first to the larger one, painted last.
  at(pen, [x, y, size], () =>
    places.forEach((place, index) => food(pen, extras.at(-1 - index), place)),
  );
}
