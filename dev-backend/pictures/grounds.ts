/** What lies behind the things of a picture. */
import {bannerLook, INKS, shade, SURFACES} from './colours';
import {inTurn} from './dice';
import {
  at,
  fade,
  FULL_TURN,
  glow,
  line,
  oval,
  type Place,
  polar,
  polygon,
  raised,
  ring,
  type Sheet,
  slab,
  times,
} from './pen';

type Texture = (sheet: Sheet, colour: string) => void;

export function flood({pen, width, height}: Sheet, fill: Sheet['pen']['fillStyle']) {
  pen.fillStyle = fill;
  pen.fillRect(0, 0, width, height);
}

function grid({width, height}: Sheet, step: number, draw: (x: number, y: number) => void) {
  times(Math.ceil(height / step) + 1, row =>
    times(Math.ceil(width / step) + 1, column => draw(column * step, row * step)),
  );
}

const planks: Texture = ({pen, dice, width, height}, colour) =>
  times(Math.ceil(height / 84), plank => {
    slab(pen, shade(colour, dice.between(-0.07, 0.07)), [width / 2, plank * 84, width, 84]);
    slab(pen, shade(colour, -0.2), [width / 2, plank * 84 - 2, width, 2]);
    times(5, () =>
      slab(pen, '#0000000d', [dice.between(0, width), plank * 84 + dice.between(6, 76), 260, 2]),
    );
  });

const tiles: Texture = (sheet, colour) =>
  grid(sheet, 78, (x, y) =>
    slab(sheet.pen, shade(colour, sheet.dice.between(0.06, 0.16)), [x, y - 30, 73, 73], 6),
  );

const terrazzo: Texture = (sheet, colour) =>
  grid(sheet, 58, (x, y) => {
    const {pen, dice} = sheet;
    at(
      pen,
      [x + dice.between(-24, 24), y + dice.between(-24, 24), dice.between(40, 130), x + y],
      () =>
        polygon(pen, shade(colour, dice.pick([-0.12, 0.25])), [
          [-8, -5],
          [6, -7],
          [9, 4],
          [-3, 8],
        ]),
    );
  });

const gingham: Texture = ({pen, width, height}) =>
  times(Math.ceil(Math.max(width, height) / 72), band => {
    slab(pen, '#ffffff24', [band * 72 + 18, 0, 36, height]);
    slab(pen, '#ffffff24', [width / 2, band * 72, width, 36]);
  });

const lattice: Texture = (sheet, colour) =>
  grid(sheet, 90, (x, y) => ring(sheet.pen, shade(colour, 0.16), 2.5, 63.6, x, y));

const halves: Texture = ({pen, dice, width, height}, colour) =>
  polygon(pen, shade(colour, 0.22), [
    [0, height * dice.between(0.3, 1)],
    [width, height * dice.between(0, 0.7)],
    [width, height],
    [0, height],
  ]);

export function table(sheet: Sheet, seed: string) {
  const {pen, width, height} = sheet;
  const colour = inTurn(SURFACES, seed);
  flood(sheet, colour);
  inTurn([planks, terrazzo, halves, tiles, gingham, lattice], seed)(sheet, colour);
  const reach = Math.max(width, height);
  flood(
    sheet,
    glow(pen, [width * 0.35, height * 0.25, reach], '#ffffff26', '#00000000', '#00000030'),
  );
}

export function napkin({pen, dice}: Sheet, place: Place) {
  const stripe = dice.pick(INKS);
  at(pen, place, () => {
    raised(pen, 0.8, () => slab(pen, '#f8f2e6', [0, -50, 100, 100], 2));
    for (const x of [-42, -37, 37, 42]) {
      slab(pen, `${stripe}bb`, [x, -50, 2, 100]);
    }
  });
}

export function cutlery({pen, dice}: Sheet, place: Place) {
  const metal = dice.pick(['#dfe3e8', '#dcb765']);
  at(pen, place, () => {
    raised(pen, 1, () => {
      slab(pen, metal, [-9, -24, 4, 72], 2);
      slab(pen, metal, [9, -24, 4, 72], 2);
      oval(pen, metal, 9, -34, 8, 13);
    });
    oval(pen, shade(metal, -0.12), 9, -34, 5.5, 10);
    slab(pen, metal, [-9, -31, 12, 11], [0, 0, 6, 6]);
    times(4, tine =>
      line(pen, metal, 1.9, [
        [tine * 3.35 - 14, -46],
        [tine * 3.35 - 14, -30],
      ]),
    );
  });
}

/** Leaves and peppercorns, as they fall beside a dish. */
export function crumbs({pen, dice, width, height}: Sheet) {
  times(Math.round((width * height) / 22_000), index =>
    at(
      pen,
      [dice.between(0, width), dice.between(0, height), dice.between(70, 130), index * 67],
      () => {
        oval(pen, index % 2 ? '#4f9a3f' : '#b8351f', 0, 0, index % 2 ? 11 : 3, index % 2 ? 5 : 3);
        oval(pen, '#fff8e8aa', 18, 9, 2);
      },
    ),
  );
}

/** Light patterns about a point. */
const AURAS = [
  function rays({pen}: Sheet) {
    times(14, ray => {
      const angle = (ray / 14) * FULL_TURN;
      polygon(pen, '#ffffff12', [[0, 0], polar(angle, 900), polar(angle + 0.22, 900)]);
    });
  },
  function waves({pen}: Sheet) {
    times(4, wave => oval(pen, '#ffffff10', 0, 0, 66 + wave * 22));
  },
  function dots({pen}: Sheet) {
    times(260, dot =>
      oval(pen, '#ffffff2b', ...polar(dot * 2.4, 52 + dot * 0.24), 2.3 - dot / 140),
    );
  },
  function stars({pen}: Sheet) {
    times(4, square =>
      at(pen, [0, 0, square < 2 ? 100 : 140, square * 45 + 12], () =>
        slab(pen, '#ffffff10', [0, -54, 108, 108], 8),
      ),
    );
  },
] as const;

export function sparkle({pen}: Sheet, colour: string, place: Place) {
  const points = Array.from({length: 8}, (_, index) =>
    polar((index * Math.PI) / 4, index % 2 ? 14 : 50),
  );
  at(pen, place, () => polygon(pen, colour, points));
}

export function backdrop(sheet: Sheet, seed: string, place: Place) {
  const {pen, dice, width, height} = sheet;
  const {ground, deep, accent} = bannerLook(seed);
  const [x, y, size] = place;
  flood(sheet, fade(pen, [width - x, height - y, x, y + size / 2], deep, ground));
  at(pen, place, () => {
    inTurn(AURAS, seed)(sheet);
    oval(pen, '#ffffff2e', 0, 0, 47);
    times(6, index => {
      const spot = polar(index * 1.05 + dice.between(0, 0.6), dice.between(48, 55));
      sparkle(sheet, index % 2 ? accent : '#ffffff', [...spot, dice.between(4, 9)]);
    });
  });
}
