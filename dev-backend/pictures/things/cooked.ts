/** The emoji of these foods are raw, alive or poisonous; on a dish our own drawings stand in. */
import {emoji} from '@dev-backend/pictures/emoji';
import {
  at,
  fade,
  FULL_TURN,
  line,
  oval,
  type Pen,
  type Place,
  polar,
  polygon,
  raised,
  slab,
  times,
} from '@dev-backend/pictures/pen';

/**
 * The marks stand 12 apart and lean to the right on their way down. Five of them have their
 * middles near x = -28, -16, -4, 8 and 20.
 */
function grillMarks(pen: Pen, count: number, reach: number) {
  times(count, mark => {
    const x = (mark - count / 2) * 12 + 2;
    line(pen, '#2a0f0588', 3, [
      [x - 4, -reach],
      [x + 5, reach],
    ]);
  });
}

/**
 * The segments lie between 4 and 28 from the middle, inside the pith of 30. Their half width is 44
 * / parts, 5.5 for eight, so more segments become narrower and stay apart.
 */
function slice(pen: Pen, [peel, pith, flesh]: [string, string, string], parts: number) {
  raised(pen, 3, () => oval(pen, peel, 0, 0, 34));
  oval(pen, pith, 0, 0, 30);
  times(parts, part => {
    const angle = (part / parts) * FULL_TURN;
    oval(pen, flesh, ...polar(angle, 16), 12, 44 / parts, angle);
  });
}

function mushroom(pen: Pen) {
  raised(pen, 3, () => slab(pen, '#8a5f3c', [0, -32, 72, 42], [36, 36, 12, 12]));
  slab(pen, '#e6d0ab', [0, -26, 60, 31], [30, 30, 9, 9]);
  oval(pen, '#6b452a', 0, 2, 24, 6);
  slab(pen, '#efdebf', [0, -8, 21, 42], 7);
}

function steak(pen: Pen) {
  raised(pen, 3, () => slab(pen, '#54250f', [0, -27, 88, 62], [34, 22, 36, 24]));
  // The top lies a little higher than the dark slab beneath, which shows as a thick lower edge.
  slab(
    pen,
    fade(pen, [-30, -30, 30, 30], '#ad6030', '#753518'),
    [0, -31, 88, 58],
    [34, 22, 36, 24],
  );
  grillMarks(pen, 5, 17);
}

function fish(pen: Pen) {
  // Tail and fin come before the body, which hides their roots: it reaches x = 42, and the tail
  // begins at 32.
  polygon(pen, '#a96a2c', [
    [32, 0],
    [60, -19],
    [54, 0],
    [60, 19],
  ]);
  polygon(pen, '#a96a2c', [
    [-18, -18],
    [8, -30],
    [20, -14],
  ]);
  raised(pen, 3, () =>
    oval(pen, fade(pen, [0, -22, 0, 22], '#b97a35', '#e8b86a', '#f6e0b0'), -6, 0, 48, 22),
  );
  grillMarks(pen, 4, 12);
  oval(pen, '#4a2a12', -41, -4, 2.6);
}

function egg(pen: Pen) {
  raised(pen, 3, () => oval(pen, '#fffdf6', 0, 0, 42, 35, 0.4));
  oval(pen, '#fffdf6', -10, 10, 30);
  oval(pen, fade(pen, [-12, -12, 14, 14], '#ffd23f', '#f59414'), 2, -1, 17);
}

/**
 * The keys are emoji code points in lower-case hex. Each drawing is made around the origin, in the
 * 100 units that `at` sets up.
 */
const COOKED: Record<string, (pen: Pen) => void> = {
  '1f344': mushroom,
  '1f969': steak,
  '1f41f': fish,
  '1f373': egg,
  '1f95a': egg,
  '1f34b': pen => slice(pen, ['#f5cd1f', '#fffbe0', '#fbe264'], 8),
  '1f345': pen => slice(pen, ['#d62f1f', '#ee5a3c', '#b82214'], 5),
  '1f952': pen => slice(pen, ['#2f7a35', '#d9efb4', '#b5d985'], 6),
  '1f346': pen => slice(pen, ['#43204f', '#e8cf94', '#c9a25e'], 6),
};

export function food(pen: Pen, code: string | undefined, place: Place) {
  const draw = COOKED[code ?? ''];
  if (draw) {
    at(pen, place, () => draw(pen));
  } else {
    // An emoji is drawn outside `at`, in the units around it, so its shadow is reckoned from its
    // own size.
    raised(pen, place[2] / 26, () => emoji(pen, code, place));
  }
}
