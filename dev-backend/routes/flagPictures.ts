import {existsSync, readFileSync} from 'node:fs';
import path from 'node:path';

import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {drawWorldFlag} from '@dev-backend/pictures/worldFlags';

import {CALLING_CODES} from '@/constants/callingCodes';

/** The outside service with the flags of all countries, by their English names. */
export const flagPictureRoutes = new Hono<TownEnv>();

const ARTWORK = path.join(__dirname, '..', '..', 'design-system', 'assets', 'flags');

const REGIONS = new Map(
  CALLING_CODES.map(([region, , english]) => [
    english
      .normalize('NFD')
      .toLowerCase()
      .replaceAll(/\s+/g, '-')
      .replaceAll(/[^\w-]/g, ''),
    region,
  ]),
);

export function flagOf(region = ''): Response | undefined {
  const file = path.join(ARTWORK, `${region.toLowerCase()}.png`);
  const headers = {'Cache-Control': 'public, max-age=604800'};
  if (region && existsSync(file)) {
    return new Response(readFileSync(file), {headers: {...headers, 'Content-Type': 'image/png'}});
  }
  const drawing = drawWorldFlag(region);
  return drawing === undefined
    ? undefined
    : new Response(drawing, {headers: {...headers, 'Content-Type': 'image/svg+xml'}});
}

flagPictureRoutes.get(
  '/thumbs/:name/flag-400.png',
  context => flagOf(REGIONS.get(context.req.param('name'))) ?? context.notFound(),
);

flagPictureRoutes.get(
  '/wp-content/uploads/united-arab-emirates-flag-png-large.png',
  context => flagOf('AE') ?? context.notFound(),
);
