import {existsSync} from 'node:fs';
import path from 'node:path';

import {type Image, loadImage} from '@napi-rs/canvas';

import {at, type Pen, type Place} from './pen';

const ARTWORK = path.join(
  path.dirname(require.resolve('@lobehub/fluent-emoji-3d/package.json')),
  'assets',
);

const LOADED = new Map<string, Image>();

export const isEmojiCode = (part: string) => /^[\da-f]{2,5}(-[\da-f]{4,5})*$/.test(part);

export function artworkFile(code: string): string | undefined {
  // Some emoji are drawn only in their form with a variation selector.
  return [code, `${code}-fe0f`, code.replace(/-fe0f$/, '')]
    .map(name => path.join(ARTWORK, `${name}.webp`))
    .find(existsSync);
}

/** Drawing cannot wait, so the emoji of a motif are loaded before it begins. */
export async function loadEmoji(motif: string[]) {
  const codes = motif.flatMap(thing => thing.split('.')).filter(isEmojiCode);
  await Promise.all(
    codes.map(async code => {
      const file = !LOADED.has(code) && artworkFile(code);
      if (file) {
        LOADED.set(code, await loadImage(file));
      }
    }),
  );
}

/** Nothing for an emoji that the artwork lacks. */
export function emoji(pen: Pen, code: string | undefined, place: Place) {
  const image = LOADED.get(code ?? '');
  if (image) {
    at(pen, place, () => pen.drawImage(image, -50, -50, 100, 100));
  }
}
