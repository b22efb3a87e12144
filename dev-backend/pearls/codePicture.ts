import {Hono} from 'hono';

import {qrDrawing} from '@/utils/qrDrawing';

const MODULE_PIXELS = 24;
/** Scanners find a code by a white margin that is four modules wide. */
const MARGIN_MODULES = 4;

export const codePicture = (origin: string, code: string) => `${origin}/pictures/codes/${code}.png`;

/** The QR code of a voucher. */
export const codePictureRoutes = new Hono().get('/:name{[A-Z0-9-]+\\.png}', async context => {
  const drawing = qrDrawing(context.req.param('name').replace('.png', ''));
  if (!drawing) {
    return context.notFound();
  }
  // Most tests never ask for a picture, and should not load the drawing package.
  const {createCanvas, Path2D} = await import('@napi-rs/canvas');
  const side = (drawing.side + 2 * MARGIN_MODULES) * MODULE_PIXELS;
  const canvas = createCanvas(side, side);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, side, side);
  pen.scale(MODULE_PIXELS, MODULE_PIXELS);
  pen.translate(MARGIN_MODULES, MARGIN_MODULES);
  pen.fillStyle = '#000';
  pen.fill(new Path2D(drawing.path));
  return context.body(new Uint8Array(await canvas.encode('png')), 200, {
    'Content-Type': 'image/png',
    'Cache-Control': 'public, max-age=31536000, immutable',
  });
});
