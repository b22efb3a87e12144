/** Signs are 200 wide, and keep within a circle: the app shows them both square and round. */
import {createCanvas} from '@napi-rs/canvas';

import {INKS, shade} from './colours';
import {inTurn} from './dice';
import {emoji} from './emoji';
import {flood} from './grounds';
import {fit, write} from './lettering';
import {at, FULL_TURN, oval, type Place, polar, ring, type Sheet, slab, times} from './pen';
import type {Scene} from './scenes';

/**
 * `ink` is the colour that each look builds on, either as it stands or lightened or darkened by
 * `shade`.
 */
type Brand = {name: string; symbol?: string; ink: string};

const CREAM = '#fff8ea';

/** The symbol in tones of one colour, or the initial of a brand without one. */
function stamp({pen}: Sheet, {name, symbol}: Brand, colour: string, [x, y, size]: Place) {
  if (!symbol) {
    // The initial is placed by its top edge, so half its height is taken off to bring its middle
    // to y.
    const initial = fit(pen, name.charAt(0).toUpperCase(), 'Black', size, size, 1);
    write(pen, initial, colour, x, y - initial.height / 2, 'center');
    return;
  }
  // The symbol gets a layer of its own because the tint below colours whatever is already painted;
  // on the sheet itself it would colour the ground too.
  const layer = createCanvas(size, size).getContext('2d');
  layer.imageSmoothingQuality = 'high';
  emoji(layer, symbol, [size / 2, size / 2, size]);
  layer.globalCompositeOperation = 'source-atop';
  // Two more hex digits add an alpha of 0x90, about 56 %, so the symbol's own light and dark still
  // show through. This needs a colour written as #rrggbb.
  slab(layer, `${colour}90`, [size / 2, 0, size, size]);
  pen.drawImage(layer.canvas, x - size / 2, y - size / 2);
}

function emblem(sheet: Sheet, brand: Brand, place: Place) {
  if (brand.symbol) {
    emoji(sheet.pen, brand.symbol, place);
  } else {
    // Only brands without a symbol get here, so `stamp` draws the initial, in the brand's ink.
    stamp(sheet, brand, brand.ink, place);
  }
}

function wordmark({pen}: Sheet, text: string, colour: string, y: number, width = 140) {
  const single = fit(pen, text, 'Black', 34, width, 1);
  // A name that must shrink below 22 to fit one line is fitted again, from 22 and with two lines
  // allowed.
  const block = single.size >= 22 ? single : fit(pen, text, 'Black', 22, width, 2);
  write(pen, block, colour, 100, y - block.height / 2, 'center');
}

const LOOKS = [
  function plain(sheet: Sheet, brand: Brand) {
    flood(sheet, brand.ink);
    stamp(sheet, brand, CREAM, [100, 70, 88]);
    wordmark(sheet, brand.name, CREAM, 142);
  },
  function seal(sheet: Sheet, brand: Brand) {
    flood(sheet, brand.ink);
    // The bumps reach 68 + 16 = 84 from the middle. The disc of 70 painted next hides their inner
    // parts and leaves a scalloped edge.
    times(16, bump => {
      const [x, y] = polar((bump / 16) * FULL_TURN, 68);
      oval(sheet.pen, CREAM, 100 + x, 100 + y, 16);
    });
    oval(sheet.pen, CREAM, 100, 100, 70);
    ring(sheet.pen, brand.ink, 2.5, 66, 100, 100);
    emblem(sheet, brand, [100, 100, 96]);
  },
  function ribbon(sheet: Sheet, brand: Brand) {
    flood(sheet, shade(brand.ink, 0.82));
    emblem(sheet, brand, [100, 66, 96]);
    slab(sheet.pen, brand.ink, [100, 114, 200, 54]);
    wordmark(sheet, brand.name.toUpperCase(), '#ffffff', 142, 150);
  },
  function gilded(sheet: Sheet, brand: Brand) {
    flood(sheet, shade(brand.ink, -0.6));
    ring(sheet.pen, '#e9c473', 3, 90, 100, 100);
    stamp(sheet, brand, '#f2cf80', [100, 68, 76]);
    wordmark(sheet, brand.name.toUpperCase(), '#f2cf80', 134, 128);
  },
  function arch(sheet: Sheet, brand: Brand) {
    flood(sheet, brand.ink);
    // Upper corners of 47, half the width of 94, turn the top into a half circle.
    slab(sheet.pen, CREAM, [100, 18, 94, 100], [47, 47, 8, 8]);
    emblem(sheet, brand, [100, 74, 72]);
    wordmark(sheet, brand.name, '#ffffff', 148, 132);
  },
  function sunny(sheet: Sheet, brand: Brand) {
    flood(sheet, sheet.dice.pick(['#ffd23f', '#ffffff', '#c9f0d8']));
    at(sheet.pen, [100, 72, 100, 45], () =>
      slab(sheet.pen, shade(brand.ink, 0.7), [0, -40, 80, 80], 18),
    );
    emblem(sheet, brand, [100, 72, 82]);
    wordmark(sheet, brand.name.toLowerCase(), shade(brand.ink, -0.3), 148, 134);
  },
] as const;

/**
 * The seed picks the look and the ink separately, so a change to either list can give existing
 * brands another sign.
 */
export const logo: Scene = (sheet, {title, motif: [symbol], seed}) =>
  inTurn(LOOKS, seed)(sheet, {name: title, symbol, ink: inTurn(INKS, seed)});
