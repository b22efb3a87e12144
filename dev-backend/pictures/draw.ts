/**
 * Pictures leave as WebP: phones cannot letter an SVG, or show the emoji inside it, in the same way,
 * and a browser paints an SVG anew at every size, on the thread that scrolls.
 */
import {createCanvas} from '@napi-rs/canvas';

import {BANNER_SIZES, type BannerShape, type Subject} from './address';
import {banner, LAYOUTS} from './banners';
import {PASTELS, shade} from './colours';
import {diceOf, inTurn} from './dice';
import {emoji, loadEmoji} from './emoji';
import {flood} from './grounds';
import {logo} from './logos';
import {pearl} from './pearls';
import {fade, oval, type Sheet} from './pen';
import {cover, group, type Scene, tile, upright, ware} from './scenes';

const QUALITY = 80;

const icon: Scene = ({pen}, {motif}) => emoji(pen, motif[0], [128, 128, 256]);

/** A light page for the app to write on. */
const page: Scene = (sheet, {seed}) => {
  const {pen, width, height} = sheet;
  const colour = inTurn(PASTELS, seed);
  flood(sheet, fade(pen, [0, 0, width, height], colour, shade(colour, -0.06)));
  oval(pen, '#ffffff55', width / 2, height * 0.94, width * 0.62);
};

const avatar: Scene = (sheet, subject) => {
  page(sheet, subject);
  emoji(sheet.pen, subject.motif[0], [128, 140, 200]);
};

const TEETH = 18;

/** A slot of a stamp card, in the colour that its motif names: the app writes its number on it. */
const stamp: Scene = ({pen}, {motif}) => {
  const colour = `#${motif[0]}`;
  oval(pen, colour, 128, 128, 112);
  for (let tooth = 0; tooth < TEETH; tooth += 1) {
    const angle = (2 * Math.PI * tooth) / TEETH;
    oval(pen, colour, 128 + 110 * Math.cos(angle), 128 + 110 * Math.sin(angle), 16);
  }
  oval(pen, shade(colour, 0.5), 128, 128, 92);
};

const coverOrBanner: Scene = (sheet, subject) =>
  (subject.title ? banner(LAYOUTS.wide) : cover)(sheet, subject);

/** Without words it stays light, since the app writes on it in dark ink. */
const advert: Scene = (sheet, subject) => {
  if (subject.title) {
    banner(LAYOUTS.advert)(sheet, subject);
  } else {
    page(sheet, subject);
    group(sheet, subject.motif, LAYOUTS.advert.art);
  }
};

type Format = readonly [scene: Scene, width: number, height: number];

const DRAWINGS = new Map<string, Format>([
  ['square', [ware, 420, 420]],
  ['dish', [ware, 780, 520]],
  ['cover', [coverOrBanner, 720, 360]],
  ['upright', [upright, 540, 960]],
  ['advert', [advert, 750, 1200]],
  ['ground', [page, 500, 800]],
  ['logo', [logo, 200, 200]],
  ['tile', [tile, 256, 256]],
  ['pearl', [pearl, 480, 480]],
  ['coin', [pearl, 96, 96]],
  ['stamp', [stamp, 256, 256]],
  ['icon', [icon, 256, 256]],
  ['avatar', [avatar, 256, 256]],
  ...(Object.keys(BANNER_SIZES) as BannerShape[]).map((shape): [string, Format] => [
    `banner-${shape}`,
    [banner(LAYOUTS[shape]), ...BANNER_SIZES[shape]],
  ]),
]);

export function newSheet(width: number, height: number, seed: string): Sheet {
  const pen = createCanvas(width, height).getContext('2d');
  pen.imageSmoothingQuality = 'high';
  return {pen, dice: diceOf(seed), width, height};
}

/** Nothing for an unknown drawing. */
export async function drawPicture(drawing: string, subject: Subject): Promise<Buffer | undefined> {
  const format = DRAWINGS.get(drawing);
  if (!format) {
    return undefined;
  }
  const [scene, width, height] = format;
  await loadEmoji(subject.motif);
  const sheet = newSheet(width, height, subject.seed);
  scene(sheet, subject);
  return sheet.pen.canvas.encode('webp', QUALITY);
}
