import {readFile} from 'node:fs/promises';
import path from 'node:path';

import {type Context, Hono} from 'hono';

import {readSubject} from '@dev-backend/pictures/address';
import {archived} from '@dev-backend/pictures/archive';
import {drawFlag} from '@dev-backend/pictures/flags';
import {orderPicture} from '@dev-backend/pictures/studio';

import {flagOf} from './flagPictures';

const CLIP_FILES = path.join(__dirname, '../clips/files');
/** The app's own, for what has no picture of its own or not yet. */
const WATERMARK = path.join(__dirname, '../../src/assets/images/watermarklogo.png');

/** Pictures belong to no world: their address says all about them, so they are kept for good. */
export const pictureRoutes = new Hono();

pictureRoutes.get('/flag/:name{.+\\.svg}', context => {
  const region = path.parse(context.req.param('name')).name;
  const drawing = drawFlag(region);
  return (drawing ? undefined : flagOf(region)) ?? send(context, 'image/svg+xml', drawing);
});

pictureRoutes.get('/watermark.png', async context =>
  send(context, 'image/png', await readFile(WATERMARK)),
);

pictureRoutes.get('/clips/:name{[a-z]+\\.(?:mp4|webp)}', async context => {
  const name = context.req.param('name');
  const file = await readFile(path.join(CLIP_FILES, name)).catch(() => undefined);
  return file && name.endsWith('.mp4')
    ? sendClip(context, file)
    : send(context, 'image/webp', file);
});

pictureRoutes.get('/:drawing/:name{[\\w.-]+\\.webp}', async context => {
  const {drawing, name} = context.req.param();
  const {pathname, search} = new URL(context.req.url);
  const picture = archived(pathname + search, () =>
    orderPicture(drawing, readSubject(path.parse(name).name, context.req.query())),
  );
  return send(context, 'image/webp', await picture);
});

/** Players ask for a clip in parts, and those of iOS refuse a server that cannot answer so. */
function sendClip(context: Context, clip: Buffer) {
  context.header('Accept-Ranges', 'bytes');
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(context.req.header('Range') ?? '') ?? [];
  if (!from && !to) {
    return send(context, 'video/mp4', clip);
  }
  const first = from ? Number(from) : Math.max(0, clip.length - Number(to));
  const last = Math.min(from && to ? Number(to) : Infinity, clip.length - 1);
  if (first > last) {
    return context.body(null, 416, {'Content-Range': `bytes */${clip.length}`});
  }
  context.status(206);
  context.header('Content-Range', `bytes ${first}-${last}/${clip.length}`);
  return send(context, 'video/mp4', clip.subarray(first, last + 1));
}

function send(context: Context, type: string, body: Uint8Array | string | undefined) {
  if (!body) {
    return context.notFound();
  }
  context.header('Content-Type', type);
  context.header('Cache-Control', 'public, max-age=31536000, immutable');
  return context.body(typeof body === 'string' ? body : new Uint8Array(body));
}
