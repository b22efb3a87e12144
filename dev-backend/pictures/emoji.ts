import {existsSync, readFileSync} from 'node:fs';
import path from 'node:path';

const ARTWORK = path.join(
  path.dirname(require.resolve('@lobehub/fluent-emoji-3d/package.json')),
  'assets',
);

/** The artwork as an address that can stand inside a picture; nothing for an unknown emoji. */
export function emojiImage(code: string): string | undefined {
  // Some emoji are drawn only in their form with a variation selector.
  const file = [code, `${code}-fe0f`, code.replace(/-fe0f$/, '')]
    .map(name => path.join(ARTWORK, `${name}.webp`))
    .find(existsSync);
  return file && `data:image/webp;base64,${readFileSync(file, 'base64')}`;
}
